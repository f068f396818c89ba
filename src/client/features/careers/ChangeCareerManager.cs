using Package;

namespace Game;

/// <summary>The careers that the role owns, and its change to another.</summary>
public partial class ChangeCareerManager : BaseSubSystemManager
{
    /// <summary>The role is about to get another career.</summary>
    public const string RoleSelfProfessionReadyChange = "ChangeCareerManager.RoleSelfProfessionReadyChange";

    /// <summary>The role has another career.</summary>
    public const string RoleSelfProfessionChange = "ChangeCareerManager.RoleSelfProfessionChange";

    private readonly List<int> m_hadCareerIDs = [];

    /// <summary>The career last asked for.</summary>
    public int RoleChangeProfession { get; private set; }

    public static ChangeCareerManager Instance { get; } = new();

    public override void Release()
    {
        m_hadCareerIDs.Clear();
        RoleChangeProfession = 0;
    }

    /// <summary>The role has changed its career at least once.</summary>
    public bool IsCareerChanged() => m_hadCareerIDs.Count > 0;

    public void SendChangeCareer(int profession)
    {
        if (profession <= 0)
        {
            return;
        }
        RoleChangeProfession = profession;
        NetworkManager.Send(new ChangeCareerReq { career = (CareerType.CT)profession }, ServerType.Depend);
    }

    protected override void AddListener() =>
        Answer<PushHadCareer2Client>(down => m_hadCareerIDs.AddRange(down.hadCareer.Except(m_hadCareerIDs)));
}
