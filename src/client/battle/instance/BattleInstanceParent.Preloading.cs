namespace Game;

public partial class BattleInstanceParent<TResult>
{
    private readonly List<int> playerTypeList = [];
    private readonly List<int> playerSkillList = [];
    private readonly List<int> petTypeList = [];
    private readonly List<int> petSkillList = [];
    private readonly List<int> monsterTypeList = [];

    public override void PreLoadData(int sceneID)
    {
        InstanceManager.PreloadEntityResource();
        InstanceManager.PreloadCGData();
    }

    public override List<int> GetPreloadClientCreatePetIDs() => LocalInstanceHandler.Instance.GetPreloadPetIDs();

    public override List<int> GetPreloadClientCreateMonsterIDs() => LocalInstanceHandler.Instance.GetPreloadMonsterIDs();

    public override List<int> GetPreloadServerCreatePlayerTypeIDs() => playerTypeList;

    public override List<int> GetPreloadServerCreatePlayerSkillIDs() => playerSkillList;

    public override List<int> GetPreloadServerCreatePetTypeIDs() => petTypeList;

    public override List<int> GetPreloadServerCreatePetSkillIDs() => petSkillList;

    public override List<int> GetPreloadServerCreateMonsterTypeIDs() => monsterTypeList;

    public override void SetPreloadTypeData(
        List<int> playerTypes, List<int> petTypes, List<int> monsterTypes, List<int> playerSkills, List<int> petSkills)
    {
        Replace(playerTypeList, playerTypes);
        Replace(petTypeList, petTypes);
        Replace(monsterTypeList, monsterTypes);
        Replace(playerSkillList, playerSkills);
        Replace(petSkillList, petSkills);
    }

    public override List<int> GetPreloadCommonFxIDs() =>
    [
        SpecialConstFXID.WarningCircleFx,
        SpecialConstFXID.WarningRectFx,
        SpecialConstFXID.Teleport,
        SpecialConstFXID.SkillSuperArmor,
        SpecialConstFXID.HitParry,
        .. FXsOfCareer(),
        (int)GlobalNumbers.Get("killReply"),
    ];

    private static int[] FXsOfCareer() => EntityWorld.Instance.EntSelf?.TypeID switch
    {
        1 => [SpecialConstFXID.HitBySaber1, SpecialConstFXID.HitBySaber2, SpecialConstFXID.HitBySaber3, SpecialConstFXID.HitBySaber4],
        2 => [SpecialConstFXID.HitByBasaker1, SpecialConstFXID.HitByBasaker2, SpecialConstFXID.HitByBasaker3, SpecialConstFXID.HitByBasaker4],
        3 => [SpecialConstFXID.HitBySamurai1, SpecialConstFXID.HitBySamurai2, SpecialConstFXID.HitBySamurai3, SpecialConstFXID.HitBySamurai4, SpecialConstFXID.HitBySamurai5],
        _ => [],
    };

    private static void Replace(List<int> old, List<int> types)
    {
        old.Clear();
        old.AddRange(types);
    }
}
