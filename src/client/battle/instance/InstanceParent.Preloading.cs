namespace Game;

/// <summary>What has to be loaded with the scene, by the types of those who will come.</summary>
public partial class InstanceParent
{
    public virtual List<int> GetPreloadClientCreatePetIDs() => [];

    public virtual List<int> GetPreloadClientCreateMonsterIDs() => [];

    /// <summary>The server says whom it will make, and what they can do.</summary>
    public virtual void SetPreloadTypeData(
        List<int> playerTypes, List<int> petTypes, List<int> monsterTypes, List<int> playerSkills, List<int> petSkills)
    {
    }

    public virtual List<int> GetPreloadServerCreatePlayerTypeIDs() => [];

    public virtual List<int> GetPreloadServerCreatePlayerSkillIDs() => [];

    public virtual List<int> GetPreloadServerCreatePetTypeIDs() => [];

    public virtual List<int> GetPreloadServerCreatePetSkillIDs() => [];

    public virtual List<int> GetPreloadServerCreateMonsterTypeIDs() => [];

    public virtual List<int> GetPreloadCommonFxIDs() => [];

    // Who appears in the cut-scenes, and the effects there.

    public virtual List<int> GetPreloadCGModelIDs() => [];

    public virtual List<int> GetPreloadCGComicIDs() => [];
}
