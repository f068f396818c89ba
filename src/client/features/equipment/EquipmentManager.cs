/*
 * Keeps the client's copy of the role's equipment in step with what the server tells. The login
 * push fills equipmentData and dicEquips, which hold the same piece records, and later messages
 * must change both so that they stay the same. What is worn is stored as a piece id in each part,
 * and listWearingID is derived from it by ResetWearingIDs. Handlers that broadcast change the data
 * first, so listeners read the new state. Requests only send; the data changes when the answer
 * comes.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The role's pieces of equipment: those of each part, which of them it wears, and how far it has come with them.</summary>
public partial class EquipmentManager : BaseSubSystemManager, ISkillExtender
{
    /// <summary>Parts on which something can be worn, from 1 on.</summary>
    public const int EquipAllPosNum = 10;

    private const int PutOnSound = 10009;

    /// <summary>
    /// Parts as the EquipLibs message told them, kept apart from equipmentData: putting on a piece
    /// changes the part there and leaves the one here as it is.
    /// </summary>
    private readonly Dictionary<EquipLibType.ELT, EquipLib> shownLibs = [];

    public static EquipmentManager Instance { get; } = new();

    /// <summary>What is worn, as rows of the table.</summary>
    public static List<int> listWearingID { get; } = [];

    /// <summary>The parts, as the login told them and as they have changed since; null before the login.</summary>
    public EquipLoginPush? equipmentData { get; private set; }

    /// <summary>Every piece by its id; the same records as in their parts.</summary>
    public Dictionary<long, EquipSimpleInfo> dicEquips { get; } = [];

    public EquipLib WeaponLib => ShownLib(EquipLibType.ELT.Weapon);

    public EquipLib ClothesLib => ShownLib(EquipLibType.ELT.Shirt);

    public EquipLib PantsLib => ShownLib(EquipLibType.ELT.Pant);

    public EquipLib ShoesLib => ShownLib(EquipLibType.ELT.Shoe);

    public EquipLib WaistLib => ShownLib(EquipLibType.ELT.Waist);

    public EquipLib NecklaceLib => ShownLib(EquipLibType.ELT.Necklace);

    /// <summary>Where the view of development opens the next time.</summary>
    public EquipLibType.ELT LastSelectUIPos { get; set; } = EquipLibType.ELT.Weapon;

    public EquipDetailedUIState LastSelectUIDetailState { get; set; } = EquipDetailedUIState.EquipStrengthen;

    public override void Init()
    {
        base.Init();
        ResetBadges();
        (LastSelectUIPos, LastSelectUIDetailState) = (EquipLibType.ELT.Weapon, EquipDetailedUIState.EquipStrengthen);
    }

    public override void Release()
    {
        equipmentData = null;
        // The collections have no setter, so they are emptied in place, and whoever holds one sees
        // it empty.
        dicEquips.Clear();
        listWearingID.Clear();
        shownLibs.Clear();
        EquipSuitActiveIndexIds = null;
        (LastRefineEquipPart, LastRefineEquipID) = (0, 0);
        RecommendDic.Clear();
        ShowRecommendTip = false;
    }

    /// <summary>Null before the login, and for a part that the server doesn't know.</summary>
    public EquipLib? GetLib(EquipLibType.ELT part) => equipmentData?.equipLibs.Find(lib => lib.type == part);

    /// <summary>What is worn on it.</summary>
    public EquipSimpleInfo? GetWorn(EquipLib? part) => part is null ? null : dicEquips.GetValueOrDefault(part.wearingId);

    /// <summary>
    /// Rebuilds the list from the wearingId of each part. A part whose id isn't in dicEquips adds
    /// nothing, so a place in the list doesn't tell the part. The shared list itself is returned,
    /// and the next call changes it under the caller.
    /// </summary>
    public List<int> ResetWearingIDs()
    {
        listWearingID.Clear();
        foreach (var part in equipmentData?.equipLibs ?? [])
        {
            if (part.type != EquipLibType.ELT.Experience && GetWorn(part) is { } piece)
            {
                listWearingID.Add(piece.cfgId);
            }
        }
        return listWearingID;
    }

    /// <summary>
    /// The part's wearingId stays as it is until OnPutEquipmentRes gets the answer.
    /// </summary>
    public void SendPutOnEquipmentReq(int position, long equipId, int itemId = 0) =>
        VitalSend(new PutOnEquipmentReq { position = position, equipId = equipId });

    /// <summary>
    /// Null or an empty list sends nothing. The pieces stay until OnDecomposeEquipRes names those
    /// that are gone.
    /// </summary>
    public void SendDecomposeEquipReq(List<DecomposeEquipInfo>? infos)
    {
        if (infos is not { Count: > 0 })
        {
            return;
        }
        VitalSend(new DecomposeEquipReq { decomposeEquipInfos = { infos } });
    }

    /// <summary>Pieces that have left the role. Some are told twice: by the bag, and by the answer.</summary>
    public void RemoveEquipIds(List<long>? ids)
    {
        foreach (var id in ids ?? [])
        {
            // This makes the second telling harmless: the id is no longer in dicEquips, so the
            // search through the parts and the new recommendation are skipped.
            if (!dicEquips.Remove(id, out var gone))
            {
                continue;
            }
            // The removed record still tells the part through its table row; 0 stands for a piece
            // without a row.
            var part = DataReader<zZhuangBeiPeiZhiBiao>.Get(gone.cfgId)?.position ?? 0;
            // The part's wearingId isn't touched, but GetWorn gives null for it from now on, since
            // the id has left dicEquips.
            equipmentData?.equipLibs.ForEach(lib => lib.equips.RemoveAll(piece => piece.equipId == id));
            CheckCanRecommendByPos((EquipLibType.ELT)part);
        }
    }

    public void RemoveGuildStorageDonateEquips(List<long> ids)
    {
        RemoveEquipIds(ids);
        CheckCanShowPromoteWay();
    }

    /// <summary>What it was made with and what was rolled for it; stars, enchantments and the part's level count elsewhere.</summary>
    public int GetEquipFightingByEquipID(long equipId) =>
        dicEquips.TryGetValue(equipId, out var piece) ? GetEquipFightingByExcellentAttrs(piece.cfgId, piece.excellentAttrs) : 0;

    /// <summary>
    /// Without rolled attributes, so it is what the table row alone is worth.
    /// </summary>
    public int GetEquipFightingByItemID(int cfgId) => GetEquipFightingByExcellentAttrs(cfgId, null);

    /// <summary>
    /// Null attributes count as none. Both methods above end here, so a piece that is owned and a
    /// bare table row are measured alike.
    /// </summary>
    public int GetEquipFightingByExcellentAttrs(int cfgId, List<ExcellentAttr>? attrs) =>
        FightingPower.OfPiece(GameTables.Instance, cfgId, attrs?.Select(attr => (attr.attrId, attr.value)) ?? []);

    protected override void AddListener()
    {
        Answer<EquipLibs>(OnGetEquipmentLib);
        Answer<PutOnEquipmentRes>(OnPutEquipmentRes);
        Answer<EquipLoginPush>(OnGetEquipLoginPush);
        Answer<AcquireNewEquipNty>(OnGetAcquireNewEquipNty);
        Answer<UpdateEquipInfoChangeNty>(OnUpdateEquipInfoChangeNty);
        Answer<DeleteEquipInfoNty>(OnDeleteEquipInfoNty);
        Answer<DecomposeEquipRes>(OnDecomposeEquipRes);
        Answer<DataCompositeRes>(OnDataCompositeRes);
        AddDevelopmentListeners();
        AddSuitListeners();
        Listen(ParticularCityAttrChangedEvent.LvChanged, OnRoleLevelUp);
        Listen(RankUpChangeManager.EventNames.RankUp, OnRoleChangeCarrer);
        Listen(ParticularCityAttrChangedEvent.GoldChanged, OnRoleGoldChanged);
    }

    /// <summary>
    /// The empty part is stored when it is first asked for, so later callers get the same object
    /// until OnGetEquipmentLib puts another in its place.
    /// </summary>
    private EquipLib ShownLib(EquipLibType.ELT part) => shownLibs.TryGetValue(part, out var lib) ? lib : shownLibs[part] = new EquipLib { type = part };

    /// <summary>
    /// Replaces whole parts by type; a part that was fetched earlier through WeaponLib or its like
    /// is then out of date.
    /// </summary>
    private void OnGetEquipmentLib(EquipLibs down) => down.libs.ForEach(lib => shownLibs[lib.type] = lib);

    /// <summary>Comes also with another career, whose pieces are others.</summary>
    private void OnGetEquipLoginPush(EquipLoginPush down)
    {
        equipmentData = down;
        // The pieces of the former career must not stay beside the new ones.
        dicEquips.Clear();
        (LastRefineEquipPart, LastRefineEquipID) = (0, 0);
        foreach (var part in down.equipLibs)
        {
            foreach (var piece in part.equips)
            {
                dicEquips[piece.equipId] = piece;
                // Only a refinement that waits on a worn piece is noted. Should several parts have
                // one, the last in the list stays.
                if (piece.refineData is { attrId: > 0 } && piece.equipId == part.wearingId)
                {
                    (LastRefineEquipPart, LastRefineEquipID) = ((int)part.type, piece.equipId);
                }
            }
        }
        // A push without ids leaves the active suits as they were.
        EquipSuitActiveIndexIds = down.ids?.indexId ?? EquipSuitActiveIndexIds;
        CheckRecommend();
        ShowRecommendTip = true;
        // Needs the filled dicEquips, because GetWorn looks the worn ids up there.
        ResetWearingIDs();
        CheckCanShowEquipStrengthenPromoteWay();
        CheckCanShowPromoteWay();
        EventDispatcher.Broadcast(EventNames.EquipEquipmentSucess);
    }

    private void OnPutEquipmentRes(PutOnEquipmentRes down)
    {
        SoundManager.PlayUI(PutOnSound, false);
        if (GetLib((EquipLibType.ELT)down.position) is { } part)
        {
            part.wearingId = down.equipId;
            part.blessValue = down.blessValue;
            // Looked up after wearingId has changed, so it is the new piece. The record is shared
            // with the part's list, so the binding shows there as well.
            if (GetWorn(part) is { } piece)
            {
                piece.binding = true;
            }
        }
        CheckCanRecommendByPos((EquipLibType.ELT)down.position);
        ResetWearingIDs();
        EventDispatcher.Broadcast(EventNames.EquipEquipmentSucess);
        CheckCanShowPromoteWay();
    }

    private void OnGetAcquireNewEquipNty(AcquireNewEquipNty down)
    {
        foreach (var piece in down.equips)
        {
            dicEquips[piece.equipId] = piece;
            var position = (EquipLibType.ELT)(DataReader<zZhuangBeiPeiZhiBiao>.Get(piece.cfgId)?.position ?? 0);
            // A piece that a part holds already is exchanged in place, which keeps it from
            // standing in the list twice. Otherwise it is added to the part of its table row;
            // where GetLib finds no part, it is only in dicEquips.
            if (!Replace(piece))
            {
                GetLib(position)?.equips.Add(piece);
            }
            CheckCanRecommendByPos(position);
        }
        CheckCanShowPromoteWay();
        ResetWearingIDs();
        EventDispatcher.Broadcast(EventNames.OnGetAcquireNewEquipNty);
    }

    private void OnUpdateEquipInfoChangeNty(UpdateEquipInfoChangeNty down)
    {
        // Changes to pieces that aren't known here are dropped; new ones come in through
        // OnGetAcquireNewEquipNty.
        foreach (var piece in down.equips.Where(piece => dicEquips.ContainsKey(piece.equipId)))
        {
            dicEquips[piece.equipId] = piece;
            // Both places must get the new record, or the part would go on showing the old values.
            Replace(piece);
        }
    }

    private void OnDeleteEquipInfoNty(DeleteEquipInfoNty down) => RemoveEquipIds(down.equips.ConvertAll(piece => piece.equipId));

    private void OnDecomposeEquipRes(DecomposeEquipRes down)
    {
        RemoveEquipIds(down.decomposeEquipIds);
        CheckCanShowPromoteWay();
        EventDispatcher.Broadcast(EventNames.OnDecomposeEquipRes, down.decomposeItems);
    }

    /// <summary>False for a piece that no part has yet.</summary>
    private bool Replace(EquipSimpleInfo piece)
    {
        foreach (var part in equipmentData?.equipLibs ?? [])
        {
            // Found by id and not by position in the table, and put at the same index, so the
            // order of the part's pieces stays.
            var index = part.equips.FindIndex(old => old.equipId == piece.equipId);
            if (index >= 0)
            {
                part.equips[index] = piece;
                return true;
            }
        }
        return false;
    }
}
