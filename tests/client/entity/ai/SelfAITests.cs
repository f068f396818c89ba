/*
 * Checks when the role's own mind may press buttons and when the player's hand holds it back. The
 * mind presses through XInputManagerEvent, OnPress counts the events, and PressesIn returns the
 * count for a stretch of time. The control manager is shared, so Dispose resets its manual count
 * and releases it.
 */
using AIMind;
using GameData;

namespace Game.Tests;

/// <summary>The player's role fights by itself, with a mind that presses the first button ten times a second.</summary>
public sealed class SelfAITests : IDisposable
{
    private readonly FightStage stage = new();
    private readonly SelfAIControlManager control = SelfAIControlManager.Instance;
    private int presses;

    public SelfAITests()
    {
        BTLoader.trees["test"] = new SequenceNode().With(new CheckSelfNode(), new PressIconNode(1, 1, 0));
        // Only the second row has the role's profession, so the mind called test is the one to
        // run.
        Tables.Fill(
            new RoleAi { id = 1, profession = 7, ai = { new RoleAi.AiPair { key = "other", value = 100 } } },
            new RoleAi { id = 2, profession = stage.Self.TypeID, ai = { new RoleAi.AiPair { key = "test", value = 100 } } });
        EventDispatcher.AddListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
        InstanceManager.IsAIThinking = true;
    }

    public void Dispose()
    {
        EventDispatcher.RemoveListener<int, bool>(XInputManagerEvent.PressSkillKey, OnPress);
        control.ManualCount = 0;
        control.Release();
        BTLoader.trees.Remove("test");
        stage.Dispose();
    }

    [Fact]
    public void ThePlayersHandGoesFirst()
    {
        control.OnBeginDrag();
        control.IsUIAuto = true;
        Assert.Equal(0, PressesIn(1));
        control.OnButtonDown();
        // The drag ends while the button is still down, so the hand isn't off yet.
        control.OnFinishDrag();
        Assert.Equal(0, PressesIn(1));
        control.OnButtonUp();
        // After the last release the mind waits for more than 0.4 seconds before it presses again.
        Assert.Equal(0, PressesIn(0.4f));
        Assert.InRange(PressesIn(1), 4, 10);

        control.OnButtonDown();
        Assert.Equal(0, PressesIn(1));
        control.OnButtonUp();
        control.IsUIAuto = false;
        Assert.Equal(0, PressesIn(1));
    }

    private int PressesIn(float seconds)
    {
        presses = 0;
        // The tolerance keeps a rounding rest from adding a step: 0.4 seconds make 8.
        for (var left = seconds; left > 0.001f; left -= 0.05f)
        {
            stage.Step(0.05f);
        }
        return presses;
    }

    private void OnPress(int index, bool isSame) => presses++;
}
