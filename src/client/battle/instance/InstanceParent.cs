using GameData;

namespace Game;

/// <summary>
/// A mode of the game. It says what each step of entering, playing and leaving looks like; <see cref="InstanceManager"/> says
/// when. The steps stand here in their order. A mode lives as long as the program, so what belongs to one stay ends in
/// <see cref="ReleaseData"/>.
/// </summary>
public partial class InstanceParent
{
    public InstanceType Type { get; set; } = InstanceType.None;

    /// <summary>0 for none, as in the town.</summary>
    public virtual int InstanceDataID { get; set; }

    /// <summary>The row of the instance that runs, if it has one.</summary>
    public FuBenJiChuPeiZhi? InstanceData => InstanceDataID == 0 ? null : DataReader<FuBenJiChuPeiZhi>.Get(InstanceDataID);

    /// <summary>It ceases to be the current one.</summary>
    public virtual void ReleaseData()
    {
    }

    // Entering.

    public virtual void EnterBattleField()
    {
    }

    public virtual void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
    }

    /// <summary>Names what the coming scene needs.</summary>
    public virtual void PreLoadData(int sceneID)
    {
    }

    public virtual void LoadSceneEnd(int sceneID)
    {
    }

    /// <summary>The server has placed the player's role.</summary>
    public virtual void SelfInitEnd(EntitySelf self) => InstanceManager.SelfPositionGot();

    /// <summary>This client is ready; whoever runs the instance has to know.</summary>
    public virtual void SendClientLoadDoneReq(int sceneID)
    {
    }

    // Opening. All have loaded.

    public virtual void SetBGM() => MySceneManager.Instance.PlayBGM();

    /// <param name="onPlayerCGEnd">lets the opening go on, and nothing else does</param>
    public virtual void PlayOpeningCG(int timeline, Action onPlayerCGEnd)
    {
    }

    public virtual void OpeningCountDown(int millisecond)
    {
    }

    public virtual void OpeningCountDownTimesUp()
    {
    }

    /// <param name="isOpen">false when the mode itself lets them begin later</param>
    public virtual void SetAI(bool isOpen)
    {
    }

    /// <summary>Everything is there and can begin. In the town, too.</summary>
    public virtual void SetCommonLogic()
    {
    }

    public virtual void SetTime()
    {
    }

    public virtual void SetDebutCD()
    {
    }

    public virtual void ShowBattleUI()
    {
    }

    public virtual void ShowOpeningHint(int textID)
    {
    }

    public virtual void ShowOpeningHintTimesUp()
    {
    }

    // Winning.

    /// <param name="onCountdownEnd">lets the ending go on, and nothing else does</param>
    public virtual void EndingCountdown(Action onCountdownEnd)
    {
    }

    public virtual void EndingCountdownTimesUp()
    {
    }

    public virtual void ShowEndingHint(int textID)
    {
    }

    public virtual void ShowEndingHintTimesUp()
    {
    }

    /// <param name="onPlayerCGEnd">lets the result be shown, and nothing else does</param>
    public virtual void PlayEndingCG(int timeline, Action onPlayerCGEnd)
    {
    }

    /// <summary>For modes whose hero strikes a pose before the result.</summary>
    public virtual void ShowWinPose()
    {
    }

    public virtual void HideBattleUIs()
    {
    }

    public virtual void ShowWinUI()
    {
    }

    // Losing.

    /// <summary>Whether the last moment is shown slowly.</summary>
    public virtual bool ShouldSetEndingCamera() => true;

    public virtual void ShowLoseUI()
    {
    }

    // Leaving, or beginning again.

    public virtual void ExitBattleField()
    {
    }

    public virtual void ResetBattleFieldResp()
    {
    }
}
