namespace Game;

/// <summary>Shows that several features play above everything else.</summary>
public partial class FXSpineManager
{
    private const int Depth = 14000;
    private const int TransitionDepth = 17000;

    /// <summary>Milliseconds after which nobody waits for a show any more.</summary>
    private const uint LongestShow = 2000;

    /// <summary>Milliseconds in which the opening curtain takes the place of the closed one.</summary>
    private const uint Overlap = 50;

    private int fx_battlestart01;
    private int fx_battlestart02;

    /// <summary>A chest of rewards opens.</summary>
    public void ShowBoxSpine1(Action action, float scale, float offsetX, float offsetY)
    {
        var root = UINodesManager.MiddleUIRoot;
        PlaySpineThen(801, root, "", Depth, LongestShow, action, offsetX, offsetY, scale);
        PlaySpine(803, root, "", Depth + 1, null, xOffset: offsetX, yOffset: offsetY, xScale: scale, yScale: scale);
    }

    public void ShowBoxSpine2(Action action) => PlaySpineThen(802, UINodesManager.MiddleUIRoot, "", Depth, LongestShow, action);

    public void BossSuccess()
    {
        PlaySpine(1901, UINodesManager.TopUIRoot, "", Depth);
        PlaySpine(1902, UINodesManager.TopUIRoot, "", Depth);
    }

    public void PVPSuccess()
    {
        PlaySpine(2001, UINodesManager.TopUIRoot, "", Depth, xOffset: 76, yOffset: 150);
        PlaySpine(2002, UINodesManager.TopUIRoot, "", Depth, xOffset: 76, yOffset: 150);
    }

    /// <summary>Covers the screen for a change of scene that shows no loading view; the action goes on with it.</summary>
    public void ShowBattleStart1(int sceneID, Action action)
    {
        var isTown = MySceneManager.IsMainScene(sceneID);
        if (isTown)
        {
            BattleUI.IsOpenAnimationOn = true;
        }
        else
        {
            TownUI.IsOpenAnimationOn = true;
        }
        UIManagerControl.Instance.HideAll();
        fx_battlestart01 = PlayTransition(isTown ? 3505 : 3501, null);
        fx_battlestart02 = PlayTransition(isTown ? 3506 : 3502, action);
    }

    /// <summary>Opens the view on the new scene.</summary>
    public void ShowBattleStart2(Action action)
    {
        if (Loading.Instance.isCurrentHasLoading)
        {
            action?.Invoke();
            return;
        }
        var isTown = MySceneManager.IsMainScene(MySceneManager.Instance.CurSceneID);
        PlayTransition(isTown ? 3507 : 3503, null);
        PlayTransition(isTown ? 3508 : 3504, action);
        TimerHeap.AddTimer(Overlap, 0, () =>
        {
            DeleteSpine(fx_battlestart01, true);
            DeleteSpine(fx_battlestart02, true);
        });
    }

    /// <summary>With effects switched off there is nothing to wait for.</summary>
    private int PlayTransition(int templateId, Action? action) => PlaySpineThen(
        templateId, UINodesManager.T4RootOfSpecial, "", TransitionDepth, SystemConfig.IsUIFXOn ? LongestShow : 0, action, yOffset: 140);
}
