using GameData;
using Package;

namespace Game;

/// <summary>What the bag has to refine with: the player picks until the bar is full.</summary>
public class RiseGoodsUI : UIBase<RiseGoodsUI>
{
    private const int PriceText = 530202;
    private const int TooLittleText = 530200;
    private const int NoGoldText = 530201;

    private readonly Dictionary<long, int> picked = [];
    private List<Goods> goods = [];
    private ListPool pool = null!;

    private static CharacterManager Manager => CharacterManager.Instance;

    private int Picked => goods.Sum(good => picked.GetValueOrDefault(good.GetLongId()) * good.LocalItem!.point);

    private bool IsFull => Manager.CurExp + Picked >= Manager.GetStageRiseValue();

    private long Price => RefinePrice.Of(GameTables.Instance, Picked);

    protected override void InitUI()
    {
        base.InitUI();
        pool = FindComponent<ListPool>("Grid");
        OnSingle("UpEnterButton", OnClickRiseBtn);
    }

    /// <summary>It may have been opened before the last meal was paid for.</summary>
    protected override void AddListeners()
    {
        Listen(EventNames.OnUpdateGoods, Refresh);
        Listen<int>(EventNames.UpdateRiseUIPoint, _ => Refresh());
    }

    protected override void UpdateDataUI()
    {
        picked.Clear();
        goods = [.. BackpackManager.Instance.RiseGoods];
        pool.Create(goods.Count, index => pool.GetItemComponent<RiseGood>(index).UpdateUI(goods[index], 0, change => Pick(index, change)));
        ShowPart("Nothing", goods.Count == 0);
        ShowBar();
    }

    private void Refresh()
    {
        if (isVisible)
        {
            UpdateDataUI();
        }
    }

    private void Pick(int index, int change)
    {
        var good = goods[index];
        var count = picked.GetValueOrDefault(good.GetLongId()) + change;
        if (count < 0 || count > good.GetCount() || (change > 0 && IsFull))
        {
            return;
        }
        picked[good.GetLongId()] = count;
        pool.GetItemComponent<RiseGood>(index).ShowUse(count);
        for (var i = 0; i < goods.Count; i++)
        {
            pool.GetItemComponent<RiseGood>(i).ShowFull(IsFull);
        }
        ShowBar();
    }

    private void ShowBar()
    {
        var (has, whole) = (Manager.CurExp + Picked, Manager.GetStageRiseValue());
        SetText("sum", $"{has}/{whole}");
        FindComponent<Image>("Fill").FillAmount = whole > 0 ? Math.Min(1, (float)has / whole) : 0;
        SetText("explain", Words.Of(PriceText, Price));
    }

    private void OnClickRiseBtn()
    {
        if (goods.Count == 0 && DataReader<Items>.DataList.Find(static row => row.point > 0) is { } soup)
        {
            LinkNavigationManager.ItemNotEnoughToLink(soup.id, true, null, true);
        }
        else if (!IsFull)
        {
            Toast.Show(TooLittleText);
        }
        else if (Price > EntityWorld.Instance.EntSelf?.Gold)
        {
            Toast.Show(NoGoldText);
        }
        else
        {
            Manager.SendPlanLightPointReq(picked.Where(static pick => pick.Value > 0).Select(static pick => new RefineBodyItemInfo { id = pick.Key, count = pick.Value }));
            Close();
        }
    }
}
