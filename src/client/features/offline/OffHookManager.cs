using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The hours in which a role learns while its player is away. Cards add some.</summary>
public partial class OffHookManager : BaseSubSystemManager
{
    private const int MostSeconds = 8 * 3600;

    /// <summary>What items of this kind do.</summary>
    private const int HookCard = 2;

    private const string CardPrefix = "Equip_";
    private const int LevelText = 509004;
    private const int AddedText = 330035;
    private const int FullText = 330034;

    public static OffHookManager Instance { get; } = new();

    /// <summary>As the server last told; null before the login.</summary>
    public OffLineLoginPush? Info { get; private set; }

    /// <summary>The town has told the player of them.</summary>
    public bool isInit { get; set; }

    /// <summary>Seconds.</summary>
    public int GetOffHookHasTime() => Info?.hasTime ?? 0;

    /// <summary>There is room for more hours.</summary>
    public bool IsOnLegalCheckHookTime() => GetOffHookHasTime() < MostSeconds;

    public void SendBuyPlanReq(int itemId) => VitalSend(new OffLineReq { itemId = itemId });

    public void SendPanelReq() => Ask(new OffLineMsgReq());

    /// <summary>Lays a card that leads to more hours.</summary>
    /// <param name="showHaveCount">the bag holds this item; otherwise the shop has it</param>
    public void GetRecommendItem(int itemCfgID, Transform trans, bool showHaveCount)
    {
        if (GameTables.Instance.Row<Items>(itemCfgID) is not { function: HookCard } || EquipRecommendItem.FindOrAdd(trans, CardPrefix + itemCfgID) is not { } card)
        {
            return;
        }
        card.UpdateUIData(
            itemCfgID,
            Words.Of(showHaveCount ? 621264 : 330009),
            Words.Of(showHaveCount ? 530112 : 513202),
            showHaveCount ? () => UseCard(itemCfgID) : LinkNavigationManager.OpenXMarketUI2,
            true,
            null,
            EquipRecommendItem.UsualDepth);
        if (!showHaveCount)
        {
            card.ItemNameContent = Words.Of(530113);
        }
    }

    public static void RemoveRecommendItem(int itemCfgID, Transform trans) => trans.Find(CardPrefix + itemCfgID)?.SceneObject.SetActive(false);

    public override void Release() => (Info, isInit) = (null, false);

    protected override void AddListener()
    {
        Answer<OffLineLoginPush>(down =>
        {
            Info = down;
            if (OffHookUI.Instance is { IsActiveAndEnabled: true } view)
            {
                view.RefreshUI();
            }
        });
        NetworkManager.AddListenEvent<OffLineRes>(OnOffLineRes, ServerType.Data);
        Answer<OffLineMsgRes>(down =>
        {
            Info?.hasTime = down.hasTime;
            if (OffHookUI.Instance is { IsActiveAndEnabled: true } view)
            {
                view.RefreshBeginUI(down);
            }
        });
    }

    /// <summary>A refusal for the role's level names the card, too.</summary>
    private void OnOffLineRes(short state, OffLineRes? down)
    {
        if (state == Status.HAS_NOT_REACH_LV)
        {
            if (GameTables.Instance.Row<Items>(down?.itemId ?? 0) is { } card)
            {
                Toast.Show(LevelText, card.minLv);
            }
        }
        else if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else if (down != null)
        {
            (Info ??= new()).hasTime = down.hasTime;
            Toast.Show(AddedText, Hours(down.GetTime));
        }
    }

    private static string Hours(int minutes) =>
        minutes % 60 == 0 ? $"{minutes / 60}" : Math.Round(minutes / 60m, 1).ToString("F1", CultureInfo.InvariantCulture);

    private void UseCard(int itemId)
    {
        if (IsOnLegalCheckHookTime())
        {
            SendBuyPlanReq(itemId);
            return;
        }
        Toast.Show(FullText);
    }
}
