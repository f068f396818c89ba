using Package;

namespace Game;

/// <summary>A player can change into a pet for a while: then it has the pet's model and skills.</summary>
public partial class EntityPlayer
{
    private readonly IndexList<int, int> skillDicBackUp = new();

    /// <summary>The pet's row; 0 while it is itself.</summary>
    public int FusePetID { get; set; }

    /// <summary>The model that it had before.</summary>
    public int ModelIDBackUp { get; set; }

    /// <summary>The skills that it had before. Takes a copy.</summary>
    public IndexList<int, int> SkillDicBackUp
    {
        get => skillDicBackUp;
        set => Copy(value, skillDicBackUp);
    }

    /// <summary>Another body thinks differently.</summary>
    public override bool IsFuse
    {
        get => base.IsFuse;
        set
        {
            base.IsFuse = value;
            if (GetAIManager() is { } ai && ai.IsAIActive())
            {
                ai.Deactive();
                ai.Active();
            }
        }
    }

    /// <param name="petID">of the pet itself; those of others have no row here</param>
    public void Fuse(long petID, int fuseModelId, List<BattleSkillInfo> skills)
    {
        FusePetID = PetManager.Instance.GetPetInfo(petID)?.petId ?? 0;
        IsFuse = true;
        ModelIDBackUp = FixModelID;
        SkillDicBackUp = SkillInfo;
        ModelID = fuseModelId;
        Learn(skills);
    }

    public void Defuse(int modelID, List<BattleSkillInfo> skills)
    {
        FusePetID = 0;
        IsFuse = false;
        ModelID = modelID;
        Learn(skills);
    }

    /// <summary>The death of a changed one has been shown: it lies there as itself.</summary>
    public virtual void DieEndDefuse()
    {
        Defuse();
        IsDieEnd = true;
    }

    protected void Defuse()
    {
        FusePetID = 0;
        ModelID = ModelIDBackUp;
        SetSkillDic(SkillDicBackUp);
        IsFuse = false;
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_SCREEN_LENS, false);
    }

    private void Learn(List<BattleSkillInfo> skills)
    {
        ClearSkill();
        skills.ForEach(skill => AddSkill(skill.skillIdx, skill.skillId, skill.skillLv, skill.attrAdd));
    }
}
