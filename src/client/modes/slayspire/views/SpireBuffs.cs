using Package;

namespace Game;

/// <summary>The slots of a floor: the first list in its place is for the player, the other one against his foes.</summary>
public class SpireBuffs : BaseUIBehaviour
{
    private const string BUFF_SPR = "zengyi";
    private const string DEBUFF_SPR = "jianyi";

    private readonly List<BuffItem> m_BuffItemList = [];
    private ListPool m_BuffList;
    private bool m_IsBuff;

    public void CreateBuffList(List<KillingTowerBuffInfo> bufflist)
    {
        m_BuffItemList.Clear();
        m_BuffList.Create(bufflist.Count, index =>
        {
            var item = m_BuffList.GetItemComponent<BuffItem>(index);
            m_BuffItemList.Add(item);
            item.SetBuffItem(index, m_IsBuff);
            item.SetBuffInfo(bufflist[index]);
        });
    }

    public void UpdateBuffInfo(KillingTowerBuffInfo buffInfo) => m_BuffItemList.ElementAtOrDefault(buffInfo.index)?.SetBuffInfo(buffInfo);

    protected override void InitUI()
    {
        base.InitUI();
        m_BuffList = FindComponent<ListPool>("BuffList");
        m_IsBuff = Transform.SiblingIndex == 0;
        ResourceManager.SetIconSprite(FindComponent<Image>("BuffName"), m_IsBuff ? BUFF_SPR : DEBUFF_SPR);
    }
}
