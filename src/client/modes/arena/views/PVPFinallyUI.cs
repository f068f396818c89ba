using Package;

namespace Game;

/// <summary>What a fight in the arena has brought, in a window of its own. The fights themselves end with the common one.</summary>
public class PVPFinallyUI : UIBase<PVPFinallyUI>
{
    public bool isWinResult { get; private set; }

    public void Init(ArenaChallengeBattleResult result)
    {
        SetWinAndLose(result.status == ArenaChallengeBattleResult.BattleResult.Win);
        ShowPart("pvpCoinIntergral", isWinResult && result.competitiveCurrency > 0);
        SetText("pvpCoinValue", "+" + result.competitiveCurrency);
        SetText("homeIntergralValue", result.gainScore.ToString());
        SetText("victoryTimeValue", result.combatWinCount.ToString());
        ResourceManager.SetIconSprite(FindComponent<Image>("sign"), PVPManager.Instance.GetIntegralByScore(result.oldScore + result.gainScore, true));
    }

    public void SetWinAndLose(bool isWin)
    {
        isWinResult = isWin;
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
        if (isWin)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceWin);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("SureButton", OnClickSure);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Utils.WinSetting(true);
    }

    protected override void OnDisable()
    {
        Utils.WinSetting(false);
        base.OnDisable();
    }

    protected override void OnClickMaskAction() => OnClickSure();

    private void OnClickSure()
    {
        PVPManager.Instance.SendArenaRoomDestoryReq();
        if (isWinResult)
        {
            PVPInstance.Instance.CloseWinUI();
        }
        else
        {
            PVPInstance.Instance.CloseLoseUI();
        }
    }
}
