using GameData;
using Package;

namespace Game;

/// <summary>The end of a hunt: stars, score, pay, and perhaps a box. One window for wins, draws and defeats.</summary>
public class BountyResultUI : UIBase<BountyResultUI>
{
    private const int Stars = 3;

    public void UpdateData(BountyTaskResultNty info)
    {
        switch (info.win)
        {
            case 1:
                ShowOutcome("win_01", "win_Light_01", InstanceResultType.Win);
                break;
            case 0:
                ShowOutcome("bvrt_pingju", "win_Light_03", InstanceResultType.Result);
                break;
            case -1:
                ShowOutcome("failure_bg_zi01", "win_Light_02", InstanceResultType.Lose);
                break;
        }
        ShowProduction(info.win == 1 ? BountyManager.Instance.Info?.productions.Find(box => box.uId == info.newProductionUId) : null);
        SetText("MoneyNum", CountOf(SpecialItem.Gold));
        SetText("ExpNum", CountOf(SpecialItem.Exp));
        for (var i = 0; i < Stars; i++)
        {
            ShowPart("Star" + (i + 1), info.gotStarCondition.ElementAtOrDefault(i));
        }
        SetText("scoreText", info.gotScore > 0 ? "+" + info.gotScore : info.gotScore.ToString());

        string CountOf(int item) => (info.items.Find(got => got.cfgId == item)?.count ?? 0).ToString();
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("ButtonConfirmWin", static () =>
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceWin);
            BountyManager.Instance.SendExitBattle();
        });
        OnSingle("ButtonConfirmFail", static () =>
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
            BountyManager.Instance.SendExitBattle();
        });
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

    private void ShowOutcome(string image, string light, InstanceResultType type)
    {
        ResultSign.Sound(type);
        ResourceManager.SetIconSprite(FindComponent<Image>("ResultImage"), image);
        ResourceManager.SetIconSprite(FindComponent<Image>("ResultImageFx"), light);
        ShowPart("ButtonConfirmWin", type == InstanceResultType.Win);
        ShowPart("ButtonConfirmFail", type != InstanceResultType.Win);
    }

    private void ShowProduction(ProductionInfo? box)
    {
        ShowPart("Production", box != null);
        if (box != null && GameTables.Instance.Row<ShengChanJiDi>(box.typeId) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ProductionBaseIcon"), GameDataUtils.GetIcon(row.baseicon));
            ResourceManager.SetSprite(FindComponent<Image>("ProductionBaseQuality"), new BountyBox(box, default).QualityFrame);
            SetText("ProductionBaseName", row.baseName);
        }
    }
}
