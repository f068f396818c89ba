using GameData;

namespace Game;

/// <summary>A mount or an ornament has come to the player, or has become other things because he has one of its kind.</summary>
public class RideObtainUIView : UIBase<RideObtainUIView>
{
    private const int ObtainEffect = 919;
    private const uint Light = 950;
    private const int BecameText = 530443;

    /// <summary>How mounts are seen.</summary>
    private (Vector2 Seen, float Aside, float Tilt, float Turn) usual;

    /// <param name="cfgId">a grade of the mount</param>
    /// <param name="isBreakDo">the player has broken the limits of a mount, so it is worth more</param>
    public static void Open(int cfgId, bool isDecompose, bool isBreakDo)
    {
        if (UIManagerControl.Instance.OpenUI("RideObtainUI", UINodesManager.TopUIRoot) is RideObtainUIView view && RideManager.Grade(cfgId) is { } row)
        {
            var worth = GameTables.Instance.Row<TouXiangKuangYanSe>(row.iconWord);
            var drop = (isBreakDo ? worth?.anotherdrop : worth?.drop)?.FirstOrDefault() ?? 0;
            view.Show(row.model, [], row.name, GameDataUtils.GetIcon(row.iconWord), isDecompose ? Words.Of(BecameText) + DropUtil.GetDropsString(drop) : "");
        }
        else
        {
            UIQueueManager.Instance.GoOn();
        }
    }

    /// <param name="strTipText">what it has become; empty for one that stays</param>
    public static void RefreshOrnamentUI(int ItemId, int iItemLevel, string strTipText)
    {
        if (UIManagerControl.Instance.OpenUI("RideObtainUI", UINodesManager.TopUIRoot) is RideObtainUIView view && GameTables.Instance.Row<Magic>(ItemId) is { } row)
        {
            view.Show(OrnamentMgrManager.FindBinMagicModelByIDAndLevel(ItemId, iItemLevel), row.showNewItemUI_Pos, row.name, null, strTipText);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        var stage = FindComponent<PetTaskResultModel>("Stage");
        usual = (stage.seen, stage.aside, stage.tilt, stage.turn);
        On("BtnConfirm", Close);
        On("Skip", () => ShowInfo(true));
    }

    protected override void OnDisable()
    {
        UIQueueManager.Instance.Islocked = false;
        base.OnDisable();
    }

    /// <param name="place">the lowest and the highest metre in sight, metres aside and degrees of tilt; empty for a mount</param>
    private void Show(int model, List<float> place, int name, SpriteRenderer? rarity, string tip)
    {
        SetText("RideName", Words.Of(name));
        SetText("TipName", tip);
        ResourceManager.SetSprite(FindComponent<Image>("RideRarityIcon"), rarity);
        ShowPart("RideRarityIcon", rarity != null);
        ShowInfo(false);
        var stage = FindComponent<PetTaskResultModel>("Stage");
        (stage.seen, stage.aside, stage.tilt, stage.turn) = place is [var low, var high, var aside, var tilt] ? (new Vector2(low, high), aside, tilt, 0) : usual;
        stage.Enter(model, ObtainEffect, Light, 0, () => ShowInfo(true));
    }

    private void ShowInfo(bool isTime)
    {
        ShowPart("Skip", !isTime);
        ShowPart("PanelInfo", isTime);
    }
}
