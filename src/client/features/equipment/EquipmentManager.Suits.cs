using GameData;
using Package;

namespace Game;

// Pieces that are forged for a suit, and what a suit gives.
public partial class EquipmentManager
{
    private const int ForgingMaterial = 33005;

    /// <summary>The suits of which enough is worn, as rows of the table.</summary>
    public List<int>? EquipSuitActiveIndexIds { get; private set; }

    public void SendForgingSuitReq(long equipId, int position, int suit) =>
        VitalSend(new ForgingSuitReq { equipId = equipId, libPosition = position, suitId = suit });

    /// <summary>What the active suits change of skills.</summary>
    public List<int> GetEquipSuitCfgSkillTemplateIDList() =>
        SuitRules.SkillsOf((EquipSuitActiveIndexIds ?? []).Select(id => GameTables.Instance.Row<TaoZhuangDuanZhu>(id)).OfType<TaoZhuangDuanZhu>());

    public IEnumerable<(int ID, int Level)> GetEquipSuitBattleSkillExtendIDs() =>
        GetEquipSuitCfgSkillTemplateIDList().Where(skill => skill > 0).Select(skill => (skill, 1));

    IEnumerable<(int ID, int Level)> ISkillExtender.GetSkillExtendIDs() => GetEquipSuitBattleSkillExtendIDs();

    private void AddSuitListeners()
    {
        AnswerPaid<ForgingSuitRes>(
            OnForgingSuitRes,
            _ => ForgingMaterial,
            item => LinkNavigationManager.ItemNotEnoughToLink(item, false, null, true),
            Status.NOT_ENOUGH_DATA);
        Answer<EquipSuitChangeNty>(OnEquipSuitChangeNty);
        Answer<LightUpEquipmentRes>(OnLightEquipmentRes);
        Answer<EquipCompositeRes>(OnCombieEquipmentRes, _ => EventDispatcher.Broadcast(EventNames.ComposeEquipmentSucess, false));
    }

    private void OnForgingSuitRes(ForgingSuitRes down)
    {
        if (dicEquips.GetValueOrDefault(down.equipId) is { } piece)
        {
            piece.suitId = down.suitId;
        }
        EventDispatcher.Broadcast(EventNames.OnForgingSuitRes, down.libPosition);
    }

    private void OnEquipSuitChangeNty(EquipSuitChangeNty down) => EquipSuitActiveIndexIds = down.ids?.indexId;

    private static void OnLightEquipmentRes(LightUpEquipmentRes down) => EventDispatcher.Broadcast(EventNames.LightEquipmentSucess);

    private static void OnCombieEquipmentRes(EquipCompositeRes down) => EventDispatcher.Broadcast(EventNames.ComposeEquipmentSucess, true);
}
