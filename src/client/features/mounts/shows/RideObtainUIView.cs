using GameData;

namespace Game;

/// <summary>A mount or an ornament has come to the player, or has become other things because he has one of its kind.</summary>
public class RideObtainUIView : UIBase<RideObtainUIView>
{
    private const int ObtainEffect = 919;
    private const uint Light = 950;
    private const int BecameText = 530443;

    /// <param name="cfgId">a grade of the mount</param>
    /// <param name="isBreakDo">the player has broken the limits of a mount, so it is worth more</param>
    public static void Open(int cfgId, bool isDecompose, bool isBreakDo)
    {
        if (UIManagerControl.Instance.OpenUI("RideObtainUI", UINodesManager.TopUIRoot) is RideObtainUIView view && RideManager.Grade(cfgId) is { } row)
        {
            var worth = GameTables.Instance.Row<TouXiangKuangYanSe>(row.iconWord);
            var drop = (isBreakDo ? worth?.anotherdrop : worth?.drop)?.FirstOrDefault() ?? 0;
            view.Show(row.model, row.name, GameDataUtils.GetIcon(row.iconWord), isDecompose ? Words.Of(BecameText) + DropUtil.GetDropsString(drop) : "");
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
            view.Show(OrnamentMgrManager.FindBinMagicModelByIDAndLevel(ItemId, iItemLevel), row.name, null, strTipText);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnConfirm", Close);
        On("Skip", () => ShowInfo(true));
    }

    protected override void OnDisable()
    {
        UIQueueManager.Instance.Islocked = false;
        base.OnDisable();
    }

    private void Show(int model, int name, SpriteRenderer? rarity, string tip)
    {
        SetText("RideName", Words.Of(name));
        SetText("TipName", tip);
        ResourceManager.SetSprite(FindComponent<Image>("RideRarityIcon"), rarity);
        ShowInfo(false);
        FindComponent<PetTaskResultModel>("Stage").Enter(model, ObtainEffect, Light, 0, () => ShowInfo(true));
    }

    private void ShowInfo(bool isTime)
    {
        ShowPart("Skip", !isTime);
        ShowPart("PanelInfo", isTime);
    }
}
