using GameData;
using Package;
using Rules;

namespace Game;

/// <summary>The role's pieces of equipment: those of each part, and which of them it wears.</summary>
public partial class EquipmentManager : BaseSubSystemManager
{
    public static EquipmentManager Instance { get; } = new();

    /// <summary>The parts, as the login told them and as they have changed since; null before the login.</summary>
    public EquipLoginPush? equipmentData { get; private set; }

    /// <summary>Every piece by its id; the same records as in their parts.</summary>
    public Dictionary<long, EquipSimpleInfo> dicEquips { get; } = [];

    public override void Release()
    {
        equipmentData = null;
        dicEquips.Clear();
    }

    public void SendDecomposeEquipReq(List<DecomposeEquipInfo>? infos)
    {
        if (infos is not { Count: > 0 })
        {
            return;
        }
        var ask = new DecomposeEquipReq();
        ask.decomposeEquipInfos.AddRange(infos);
        NetworkManager.Send(ask, ServerType.Depend);
    }

    /// <summary>What it was made with and what was rolled for it; stars, enchantments and the part's level count elsewhere.</summary>
    public int GetEquipFightingByEquipID(long equipId) =>
        dicEquips.TryGetValue(equipId, out var piece) ? GetEquipFightingByExcellentAttrs(piece.cfgId, piece.excellentAttrs) : 0;

    public int GetEquipFightingByItemID(int cfgId) => GetEquipFightingByExcellentAttrs(cfgId, null);

    public int GetEquipFightingByExcellentAttrs(int cfgId, List<ExcellentAttr>? attrs) =>
        FightingPower.OfPiece(GameTables.Instance, cfgId, attrs?.Select(attr => (attr.attrId, attr.value)) ?? []);

    protected override void AddListener()
    {
        Answer<EquipLoginPush>(OnGetEquipLoginPush);
        Answer<AcquireNewEquipNty>(OnGetAcquireNewEquipNty);
        Answer<UpdateEquipInfoChangeNty>(OnUpdateEquipInfoChangeNty);
        Answer<DeleteEquipInfoNty>(OnDeleteEquipInfoNty);
        Answer<DecomposeEquipRes>(OnDecomposeEquipRes);
        Answer<DataCompositeRes>(OnDataCompositeRes);
    }

    private void OnGetEquipLoginPush(EquipLoginPush down)
    {
        equipmentData = down;
        foreach (var piece in down.equipLibs.SelectMany(part => part.equips))
        {
            dicEquips[piece.equipId] = piece;
        }
    }

    private void OnGetAcquireNewEquipNty(AcquireNewEquipNty down)
    {
        foreach (var piece in down.equips)
        {
            dicEquips[piece.equipId] = piece;
            if (!Replace(piece) && DataReader<zZhuangBeiPeiZhiBiao>.Get(piece.cfgId) is { } row)
            {
                equipmentData?.equipLibs.Find(part => (int)part.type == row.position)?.equips.Add(piece);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnGetAcquireNewEquipNty);
    }

    private void OnUpdateEquipInfoChangeNty(UpdateEquipInfoChangeNty down)
    {
        foreach (var piece in down.equips.Where(piece => dicEquips.ContainsKey(piece.equipId)))
        {
            dicEquips[piece.equipId] = piece;
            Replace(piece);
        }
    }

    private void OnDeleteEquipInfoNty(DeleteEquipInfoNty down) => Forget(down.equips.Select(piece => piece.equipId));

    private void OnDecomposeEquipRes(DecomposeEquipRes down)
    {
        Forget(down.decomposeEquipIds);
        EventDispatcher.Broadcast(EventNames.OnDecomposeEquipRes, down.decomposeItems);
    }

    /// <summary>False for a piece that no part has yet.</summary>
    private bool Replace(EquipSimpleInfo piece)
    {
        foreach (var part in equipmentData?.equipLibs ?? [])
        {
            var index = part.equips.FindIndex(old => old.equipId == piece.equipId);
            if (index >= 0)
            {
                part.equips[index] = piece;
                return true;
            }
        }
        return false;
    }

    private void Forget(IEnumerable<long> ids)
    {
        foreach (var id in ids)
        {
            dicEquips.Remove(id);
            equipmentData?.equipLibs.ForEach(part => part.equips.RemoveAll(piece => piece.equipId == id));
        }
    }
}
