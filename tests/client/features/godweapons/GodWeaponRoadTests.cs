using Practice;

namespace Game.Tests;

/// <summary>Weapons that come while the role is about something else.</summary>
[Trait("Takes", "long")]
public sealed class GodWeaponRoadTests : TownGame
{
    /// <summary>Brings the mirror, and a whip from whoever likes it.</summary>
    private const int MirrorFight = 10922;

    private const int MirrorSkill = 4115;

    /// <summary>A talk with the guard at the gate, whom one can't come as near as others.</summary>
    private const int GuardQuest = 100102;

    public GodWeaponRoadTests() : base(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 19, Map = Towns.First })
    {
    }

    /// <summary>The first one sends the role on to its talk, where nobody may talk before the second has been looked at.</summary>
    [Fact]
    public void TwoAtOnceDontKeepTheRoleFromItsTalk()
    {
        WaitForQuest(MainTaskManager.Instance.MainTaskId);
        Do(static (server, _) => server.Feature<Quests>().Advance(server.Players[0], GuardQuest));
        WaitForQuest(GuardQuest);
        WinMirror();
        Player.WaitFor("the mirror", () => Player.Sees("照人镜"));
        LookOn();
        Player.WaitFor("the whip", () => Player.Sees("慢走鞭"));
        Player.Step(600);
        LookOn();
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
    }

    /// <summary>Also in windows that were never open before.</summary>
    [Fact]
    public void WhatIsNewShinesWhereItStands()
    {
        Assert.True(BadgeManager.Instance.GetBadgeTypeIsShow(BadgeType.Skill));
        WinMirror();
        Player.WaitFor("its skill", static () => SkillUIManager.Instance.CheckSkillIsUnLock(MirrorSkill));
        LinkNavigationManager.OpenSkillUI(null);
        Player.WaitFor("a shine on the skill", () => Shines("SkillBtnItem4"));
        LinkNavigationManager.OpenGodWeaponUI(0);
        Player.WaitFor("a shine on the mirror", () => Shines("GodWeaponItem0"));
    }

    private void WaitForQuest(int id) => Player.WaitFor(
        "the quest to take itself", () => MainTaskManager.Instance.GetTask(id, out var quest) && quest.Task.status == Package.Task.TaskStatus.TaskReceived);

    private bool Shines(string cell) => Player.Find(cell)?.GetComponentInChildren<ActorFXSpine>() != null;

    private void WinMirror() => Do((server, _) => server.Players[0].Did(DeedKind.StageWon, MirrorFight));

    private void LookOn()
    {
        Player.Step(60);
        Player.Click("MaskScreen");
    }
}
