/*
 * Lists the equipment in the player's bag that the guild's storage accepts, lets him tick several
 * pieces and gives them away once he has agreed. UpdateDataUI empties selectGoods and rebuilds the
 * list, at opening and whenever the bag changes while the window is visible. OnClickOk checks the
 * room, asks with the points to be gained, and leaves the sending to GuildStorageManager.
 */
using Package;

namespace Game;

/// <summary>The player's pieces that the guild's storage takes, to be ticked.</summary>
public class GuildDonateUI : UIBase<GuildDonateUI>
{
    private const int DonateQuestion = 621602;
    private const int NoRoomText = 621608;

    private readonly List<Goods> selectGoods = [];

    private ListPool bagListPool;

    protected override void InitUI()
    {
        base.InitUI();
        bagListPool = FindComponent<ListPool>("GridList");
        On("BtnOk", OnClickOk);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnDissolveGuildRes, Close);
        Listen(EventNames.OnUpdateGoods, () =>
        {
            if (isVisible)
            {
                UpdateDataUI(); // what was given before may go only now
            }
        });
    }

    protected override void UpdateDataUI()
    {
        selectGoods.Clear();
        // A piece whose details can't be found is left out, like one that the rules refuse.
        UpdateStorageBagList(BackpackManager.Instance.AllGoods[GoodsTab.Equiment].FindAll(static goods =>
            EquipGlobal.GetEquipSimpleInfoByEquipID(goods.GetLongId()) is { } piece && StorageRules.Takes(GameTables.Instance, piece)));
    }

    private void UpdateStorageBagList(List<Goods> pieces)
    {
        ShowPart("NoEquipGoodsRoot", pieces.Count == 0);
        bagListPool.Create(pieces.Count, index =>
        {
            var (cell, piece) = (bagListPool.GetItemComponent<PetID>(index), pieces[index]);
            cell.SetEquipItemData(piece.GetItemId(), piece.GetLongId(), PetID.SelectImgType.Check);
            // Assigned and not added, so a cell that is used again doesn't keep the handler of its
            // former piece.
            cell.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickSelectEquipItem(cell);
        });
    }

    private void OnClickSelectEquipItem(PetID cell)
    {
        cell.Selected = !cell.Selected;
        // Removing first keeps a piece from being listed twice. It comes back only if it is now
        // ticked and still in the bag.
        selectGoods.RemoveAll(goods => goods.GetLongId() == cell.EquipID);
        if (cell.Selected && BackpackManager.Instance.OnGetGood(cell.EquipID) is { } goods)
        {
            selectGoods.Add(goods);
        }
    }

    private void OnClickOk()
    {
        if (selectGoods.Count == 0)
        {
            Close();
            return;
        }
        // An unknown storage counts as one without room. All pieces must fit: with 97 of 100
        // places taken, three may go and four are refused.
        if (GuildStorageManager.Instance.GuildStorageInfo?.baseInfo is not { } storage || storage.capacity - storage.size < selectGoods.Count)
        {
            Toast.Show(NoRoomText);
            return;
        }
        // Pieces and points are worked out before the question. A change in the bag may empty the
        // ticks while it is open, but yes still sends the pieces that the points were counted for.
        List<EquipBriefInfo> pieces = [.. selectGoods.Select(static goods => GuildStorageManager.Brief(goods.GetLongId(), goods.GetItemId()))];
        var points = GuildStorageManager.Instance.GetEquipsTotalPoint([.. selectGoods.Select(static goods => goods.GetItemId())], true);
        Dialog.Ask(Words.Of(DonateQuestion, points), () =>
        {
            GuildStorageManager.Instance.SendGuildStorageDonateEquipReq(pieces);
            Close();
        });
    }
}
