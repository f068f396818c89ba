using GameData;
using Package;

namespace Game;

/// <summary>A slot for help on a floor: what it does, what it takes, and whether it is on.</summary>
public class BuffItem : BaseUIBehaviour
{
    private const int BuffText = 19051724;
    private const int DebuffText = BuffText + 1;
    private const int LevelText = 330025;
    private const int ThingsText = 780002;

    private const int NeedsLevel = 1;
    private const int NeedsThings = 2;

    private int m_Id;
    private bool m_IsBuff;
    private bool m_IsFilled;
    private KillingTowerBuffInfo? m_buffInfo;

    /// <param name="id">the place in its own list</param>
    /// <param name="isbuff">for the player; otherwise against his foes</param>
    public void SetBuffItem(int id, bool isbuff)
    {
        m_IsBuff = isbuff;
        m_Id = isbuff ? id : id + SlaySpireManager.Instance.BuffInfos.Count;
    }

    public void SetBuffInfo(KillingTowerBuffInfo? info)
    {
        if (info == null)
        {
            return;
        }
        m_buffInfo = info;
        m_IsFilled = info.isAdd;
        var isOver = SlaySpireManager.Instance.IsCurrentPass;
        Enable("AddIcon", !isOver);
        SetCommonInfo(info);
        FindComponent<CanvasGroup>("FillSlot").Alpha = info.isAdd ? 1 : 0;
        ShowPart("Breath", !info.isAdd && !isOver);
        FindComponent<Slider>("Process").Value = info.isAdd && info.resMaxValue > 0 ? Math.Min(1, (float)info.resValue / info.resMaxValue) : 0;
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("AddIcon", () => SlaySpireManager.Instance.SendRemoveOrAddBuff(m_Id, m_IsFilled ? 1 : 0));
        On("BuffIcon", OnClickBuffIcon);
    }

    private void SetCommonInfo(KillingTowerBuffInfo info)
    {
        ResourceManager.SetSprite(FindComponent<Image>("BuffIcon"), GameDataUtils.GetIcon(GameTables.Instance.Row<KillingTowerBuff>(info.buffIndex)?.icon ?? 0));
        ResourceManager.SetSprite(FindComponent<Image>("FillIcon"), GameDataUtils.GetItemIcon(info.resId));
        SetText("Caption", Words.Of(m_IsBuff ? BuffText : DebuffText, info.buffEffect));
        SetText("IconText", $"{info.resValue}/{info.resMaxValue}");
        if (info.resCondition is NeedsLevel or NeedsThings)
        {
            SetText("BuffText", Words.Of(info.resCondition == NeedsLevel ? LevelText : ThingsText, info.resMaxValue));
        }
    }

    private void OnClickBuffIcon()
    {
        if (m_buffInfo != null && GameTables.Instance.Row<KillingTowerBuff>(m_buffInfo.buffIndex) is { } row)
        {
            SlaySpireTips.OpenSlaySpireTips(Words.Of(row.desc));
        }
    }
}
