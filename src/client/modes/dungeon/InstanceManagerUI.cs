using GameData;
using Package;
using PetRow = GameData.Pet;

namespace Game;

/// <summary>Opens the views of all modes, and knows which pets may not come along to the fight that is being prepared.</summary>
public static class InstanceManagerUI
{
    private const int MultiPlayerActivity = 10002;
    private const int LimitText = 510119;

    /// <summary>The stage on which the map was opened last.</summary>
    public static int LastOpenInstanceID { get; private set; }

    /// <summary>Whose rule about pets holds now; 0 for none.</summary>
    public static int InstanceID { get; set; }

    /// <summary>The map at the stage's chapter, and the stage's window over it.</summary>
    public static void OpenInstanceUI(int instanceID)
    {
        InstanceID = instanceID;
        if (FindChapter(instanceID) is not { } chapter)
        {
            return;
        }
        var kind = (DungeonType.ENUM)chapter.chapterType;
        if (DungeonManager.Instance.GetDataByInstanceType(chapter.chapterType)?.Exists(known => known.chapterId == chapter.id) != true)
        {
            Load(kind, () => Open(chapter.chapterType, instanceID), chapter.id);
            return;
        }
        Open(chapter.chapterType, instanceID);
    }

    /// <summary>The map alone.</summary>
    public static void OpenInstanceSelectUI(int instanceID)
    {
        if (FindChapter(instanceID) is not { } chapter)
        {
            return;
        }
        if (DungeonManager.Instance.GetDataByInstanceType(chapter.chapterType) is { Count: > 0 })
        {
            OpenMap(instanceID);
        }
        else
        {
            Load((DungeonType.ENUM)chapter.chapterType, () => OpenMap(instanceID));
        }
    }

    /// <summary>The map where the player has to go on.</summary>
    public static void OpenTheLastInstanceSelectUI(InstanceType instanceType)
    {
        if (DungeonManager.Instance.GetDataByInstanceType((int)instanceType) is { Count: > 0 })
        {
            OpenMap(DungeonManager.Instance.GetTheLastInstaceID(instanceType));
        }
    }

    /// <summary>The stage's window over what is open.</summary>
    public static void OpenDetail(int instanceID) => InstanceDetailUI.OpenView()?.RefreshUI(instanceID);

    /// <summary>Fetches the chapters of a kind, once: an answer without them opens nothing.</summary>
    /// <param name="chapterID">up to this one; otherwise up to where the player is</param>
    public static void Load(DungeonType.ENUM kind, Action loaded, int chapterID = 0)
    {
        if (chapterID == 0)
        {
            chapterID = DungeonManager.Instance.listChapterResume.Find(chapter => chapter.dungeonType == kind)?.chapterId ?? 0;
        }
        if (chapterID == 0)
        {
            return;
        }
        DungeonManager.Instance.SendGetDungeonDataReq(chapterID, kind, () =>
        {
            if (DungeonManager.Instance.GetDataByInstanceType((int)kind) is { Count: > 0 })
            {
                loaded();
            }
        });
    }

    public static void OpenEliteDungeonUI() => LinkNavigationManager.Open(SystemID.ExpertInstance, "EliteDungeonUI", null, false, UIType.FullScreen);

    public static void OpenPVPUI(Action? finish_callback) => OpenMode("PVPUI", finish_callback);

    public static void OpenGangFightUI() => OpenMode("GangFightUI");

    public static void OpenBountyUI() => OpenMode("BountyUI");

    public static void OpenSurvivalChallengeUI(Action? finish_callback) => OpenMode("SurvivalChallengeUI", finish_callback);

    public static void OpenMultiPlayerUI()
    {
        if (!SystemOpenManager.IsSystemClickOpen(SystemID.MultiInstance, 0, true))
        {
            return;
        }
        if (!ActivityCenterManager.Instance.CheckActivityIsOpen(MultiPlayerActivity))
        {
            Toast.ShowNotNow();
            return;
        }
        LinkNavigationManager.Open(0, "MultiPlayerUI", null, true, UIType.FullScreen, MultiPlayerActivity);
    }

    public static void OpenSpecialInstanceUI() => OpenSpecial(null);

    public static void OpenSpecialInstanceGuardUI() => OpenSpecial(1);

    public static void OpenSpecialInstanceEscortUI() => OpenSpecial(2);

    public static void OpenSpecialInstanceAttackUI() => OpenSpecial(3);

    public static void OpenSpecialInstanceExperienceUI() => OpenSpecial(4);

    public static UIBase? OpenElementInstanceMonsterMeet() => LinkNavigationManager.Open(0, "ElementInstanceMonsterMeet", null, false, UIType.NonPush)
        ? UIManagerControl.Instance.GetUIIfExist("ElementInstanceMonsterMeet")
        : null;

    /// <summary>0 for none.</summary>
    public static int GetInstanceLimitPetType() =>
        GameTables.Instance.Row<FuBenJiChuPeiZhi>(InstanceID)?.petType ?? 0;

    /// <summary>A pet of the formation may not fight there; the player has been told so.</summary>
    public static bool IsPetLimit()
    {
        var isLimit = PetManager.Instance.GetPetBattleInfo(InstanceType.DungeonNormal).Exists(static pet => DataReader<PetRow>.Get(pet.petId) is { } row && PetManagerBase.IsPetLimit(row));
        if (isLimit)
        {
            ShowLimitMessage();
        }
        return isLimit;
    }

    public static void ShowLimitMessage() => Dialog.Tell(Words.Of(LimitText, PetManagerBase.GetPetTypeName(GetInstanceLimitPetType())), button: 621599);

    private static void OpenMode(string view, Action? finish_callback = null)
    {
        if (LinkNavigationManager.Open(0, view, null, false, UIType.FullScreen))
        {
            finish_callback?.Invoke();
        }
    }

    /// <param name="mode">the page; null for the first</param>
    private static void OpenSpecial(int? mode) =>
        LinkNavigationManager.Open(SystemID.SpecialInstance, "SpecialInstanceUI", null, false, UIType.FullScreen, mode);

    private static void Open(int chapterType, int instanceID)
    {
        OpenMap(instanceID);
        if ((DungeonType.ENUM)chapterType != DungeonType.ENUM.Team)
        {
            OpenDetail(instanceID);
        }
    }

    private static void OpenMap(int instanceID)
    {
        LastOpenInstanceID = instanceID;
        InstanceSelectUI.OpenView()?.RefreshUIByInstanceID(instanceID);
    }

    internal static ZhuXianZhangJiePeiZhi? FindChapter(int stage) =>
        DataReader<ZhuXianPeiZhi>.Get(stage) is { chapterId: var chapter } ? DataReader<ZhuXianZhangJiePeiZhi>.Get(chapter) : null;
}
