/*
 * Shows the effects of a VIP card in one of two regions. UpdateDataUI reads the mode kept for this
 * window and hands it to SwitchMode, which shows the region and fills its list with the named
 * effects. InitUI must have run before, since it finds both lists and wires the buttons.
 */
using GameData;

namespace Game;

/// <summary>What a VIP card grants: one to try, one that has run out, or that of the own level.</summary>
public class VipTasteCardUI : UIBase<VipTasteCardUI>
{
    private ListPool m_cardlist;
    private ListPool m_expirecardlist;

    /// <param name="mode">one of <see cref="VipTasteCardMode"/></param>
    public void SwitchMode(int mode)
    {
        var isTaste = mode == VipTasteCardMode.Taste;
        FindTransform("VipTasteRegion").SceneObject.SetActive(isTaste);
        // Expire and MyVip share this region and its list; they differ only in the effects shown.
        FindTransform("VipExpireRegion").SceneObject.SetActive(!isTaste);
        Fill(isTaste ? m_cardlist : m_expirecardlist, EffectsOf(mode));
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_cardlist = FindComponent<ListPool>("CardEffectList");
        m_expirecardlist = FindComponent<ListPool>("ExpireCardEffectList");
        FindComponent<ButtonCustom>("GoBtn").onClickCustom = _ =>
        {
            VipTasteCardManager.Instance.SendUseCard(VipTasteCardManager.Instance.CheckId);
            Close();
        };
        FindComponent<ButtonCustom>("ExpireGoBtn").onClickCustom = _ =>
        {
            Close();
            LinkNavigationManager.OpenVIPUI2VipLimit();
        };
    }

    /// <summary>
    /// Without a stored mode, or with one that isn't a number, the trial card is shown.
    /// </summary>
    protected override void UpdateDataUI() => SwitchMode(UIBaseHelp.GetCustomData(prefabName) as int? ?? VipTasteCardMode.Taste);

    /// <summary>
    /// With no player or no row for the level the list is empty. The other modes use the first
    /// trial card.
    /// </summary>
    private static List<int> EffectsOf(int mode) => mode == VipTasteCardMode.MyVip
        ? DataReader<VipDengJi>.DataList.Find(static row => row.level == EntityWorld.Instance.EntSelf?.VipLv)?.effect ?? []
        : DataReader<vipTiYanQia>.DataList is [var card, ..] ? card.effect : [];

    /// <summary>Effects without a name are not for show.</summary>
    private static void Fill(ListPool list, List<int> effects)
    {
        // Lines follow the card's order, not the table's: effects 7, 3 show 7 first.
        var names = DataReader<VipXiaoGuo>.DataList.Where(row => row.name > 0 && effects.Contains(row.effect)).OrderBy(row => effects.IndexOf(row.effect)).ToList();
        list.Create(names.Count, index => list.Items[index]!.Transform.Find("Num")!.GetComponent<Text>()!.Content = Words.Of(names[index].name));
    }
}
