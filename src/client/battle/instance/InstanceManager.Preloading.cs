using GameData;

namespace Game;

/// <summary>
/// Names the models and effects that those who will fight need, so that the loading screen waits for them and not the fight.
/// Fights that the client makes can begin sooner with the few that can't be missed.
/// </summary>
public static partial class InstanceManager
{
    private const int SummoningEffect = 3;

    public static void PreloadEntityResource()
    {
        if (IsClientCreate)
        {
            PreloadClientCreateResource();
        }
        else
        {
            PreloadServerCreateResource();
        }
    }

    /// <summary>What every fight may show.</summary>
    public static void PreloadCommonFx() => CurrentInstance.GetPreloadCommonFxIDs().ForEach(LoadingRes.Instance.AddPreloadFxID);

    /// <summary>Who appears in the cut-scenes of the instance, and their pictures.</summary>
    public static void PreloadCGData()
    {
        foreach (var model in CurrentInstance.GetPreloadCGModelIDs())
        {
            LoadingRes.Instance.AddPreloadModelID(model);
            AddFXs(ResourceManager.GetModelOfFXs(model));
        }
        CurrentInstance.GetPreloadCGComicIDs().ForEach(LoadingRes.Instance.AddPreloadSpineID);
    }

    public static void PreloadMonsterData(List<int> typeIDs, bool isCheckSummonMonster, bool isLoadCompleteFx)
    {
        var rows = Rows<Monster>(typeIDs);
        PreloadEntityData(rows.ConvertAll(row => row.model), [.. rows.SelectMany(row => row.skill)], isCheckSummonMonster, isLoadCompleteFx);
    }

    /// <param name="isCheckSummonMonster">those whom they call, too</param>
    /// <param name="isLoadCompleteFx">also the effects of deaths, hits and buffs</param>
    public static void PreloadEntityData(List<int> modelIDs, List<int> skillIDs, bool isCheckSummonMonster, bool isLoadCompleteFx)
    {
        var effects = new List<int>();
        foreach (var model in modelIDs)
        {
            LoadingRes.Instance.AddPreloadModelID(model);
            if (isLoadCompleteFx)
            {
                AddFXs(DataReader<AvatarModel>.Get(model)?.diefx);
                AddFXs(ResourceManager.GetModelOfFXs(model));
            }
            effects.AddRange(ResourceManager.GetModelOfEffects(model) ?? []);
        }
        PreloadEntityBattleData(skillIDs, effects, isCheckSummonMonster, isLoadCompleteFx);
    }

    private static void PreloadClientCreateResource()
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            PreloadEntityData([self.FixModelID], self.GetSkillAllValue(), false, false);
        }
        var pets = Rows<Pet>(CurrentInstance.GetPreloadClientCreatePetIDs());
        PreloadEntityData(pets.ConvertAll(PetManagerBase.GetSelfPetModel), [.. pets.SelectMany(PetManagerBase.GetSelfPetSkills)], false, false);
        PreloadMonsterData(CurrentInstance.GetPreloadClientCreateMonsterIDs(), false, false);
    }

    private static void PreloadServerCreateResource()
    {
        var mode = CurrentInstance;
        var isComplete = SystemConfig.IsForcePreloadCompleteFx;
        var players = Rows<RoleCreate>(mode.GetPreloadServerCreatePlayerTypeIDs()).ConvertAll(row => row.modle);
        PreloadEntityData(players, mode.GetPreloadServerCreatePlayerSkillIDs(), false, isComplete);
        var pets = Rows<Pet>(mode.GetPreloadServerCreatePetTypeIDs()).SelectMany(row => row.model).ToList();
        PreloadEntityData(pets, mode.GetPreloadServerCreatePetSkillIDs(), false, isComplete);
        PreloadMonsterData(mode.GetPreloadServerCreateMonsterTypeIDs(), false, isComplete);
    }

    private static void PreloadEntityBattleData(List<int> skillIDs, List<int> effectIDs, bool isCheckSummonMonster, bool isLoadCompleteFx)
    {
        var effects = Rows<Effect>([.. effectIDs, .. Rows<Skill>(skillIDs).SelectMany(row => row.effect)]);
        AddFXs(effects.Select(row => row.bullet));
        if (isLoadCompleteFx)
        {
            AddFXs(effects.SelectMany(row => (int[])[row.fx, row.fxRepeated, row.hitFx]));
            AddFXs(Rows<Buff>([.. effects.SelectMany(BuffsOf)]).SelectMany(row => row.fx));
        }
        if (isCheckSummonMonster)
        {
            var summoned = effects.Where(row => row is { type1: SummoningEffect, monsterId: not 0 }).Select(row => row.monsterId).Distinct();
            PreloadMonsterData([.. summoned], false, isLoadCompleteFx);
        }
    }

    private static IEnumerable<int> BuffsOf(Effect row) =>
        [.. row.addBuff, .. row.addLoopBuff, .. row.gradeAddBuffId.Select(pair => pair.value), .. row.gradeAddLoopBuffId.Select(pair => pair.value)];

    private static List<T> Rows<T>(List<int> ids) where T : class => [.. ids.Select(id => DataReader<T>.Get(id)).OfType<T>()];

    private static void AddFXs(IEnumerable<int>? ids)
    {
        foreach (var id in ids ?? [])
        {
            LoadingRes.Instance.AddPreloadFxID(id);
        }
    }
}
