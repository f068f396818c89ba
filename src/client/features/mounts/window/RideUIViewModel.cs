using Package;

namespace Game;

/// <summary>The window of the mounts: which one is chosen, and which of its panels is open.</summary>
public partial class RideUIViewModel : ViewModelBase
{
    /// <summary>The tale that brings the first mount begins with it.</summary>
    private const int FirstMountQuest = 221601;

    // What brings a mount, by its types.
    private const int MountItem = 11;
    private const int Animal = 41;

    private const int LeastBagCells = 12;
    private const int NoticeTitle = 621264;
    private const int NoMountText = 728304;
    private const int RideText = 728301; // the next one for the way down

    public static RideUIViewModel? Instance { get => field ? field : null; private set; }

    /// <summary>The grade of the chosen mount; 0 without one. The window opens with it again.</summary>
    public static int RideCfgID { get; set; }

    // The panels. Those of a row exclude each other.

    public bool SubBtnAttr { get; set => Set(ref field, value); }

    /// <summary>Opens with a skill that the mount has.</summary>
    public bool SubBtnSkill
    {
        get;
        set
        {
            Set(ref field, value);
            SkillIndex = -1;
            RefreshSubSkillUI();
        }
    }

    public bool SubBtnBag
    {
        get;
        set
        {
            Set(ref field, value);
            RefreshSubBagUI();
        }
    }

    // The chosen mount.

    public bool HasMount { get; set => Set(ref field, value); }

    public string RideName { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? RideRarityIcon { get; set => Set(ref field, value); }

    public string BattlePower { get; set => Set(ref field, value); } = "";

    public string BtnRideName { get; set => Set(ref field, value); } = "";

    public bool BtnActivationShow { get; set => Set(ref field, value); }

    public ObservableCollection<BackpackObservableItem> BagItems { get; } = [];

    private static RideManager Rides => RideManager.Instance;

    private static MountInfo? Mount => Rides.GetMountInfoByCfgId(RideCfgID);

    /// <summary>Its dots are lit for what can be done, and only the activated one has any.</summary>
    private static bool IsActive => Mount is { } mount && Rides.IsActivation(mount.mountId);

    /// <summary>At every opening: levels first. While a window comes in, tabs don't switch each other off.</summary>
    public void ResetAll()
    {
        (BtnSoul, SubBtnSkill, SubBtnBag, FnBtnUpgrade, FnBtnBreak) = (false, false, false, false, false);
        (SubBtnAttr, FnBtnLevel) = (true, true);
        RefreshUI();
    }

    /// <summary>When something has changed.</summary>
    public void RefreshUI()
    {
        var mounts = Rides.GetMountInfosInList();
        var chosen = Rides.GetMountNewUpgradeId(RideCfgID);
        RideUIView.Instance!.ShowMounts(mounts, mounts.FindIndex(mount => mount.cfgId == chosen));
        if (mounts.Count == 0)
        {
            ShowSelectedRide(null);
        }
        RefreshSoulUI();
    }

    public void ShowSelectedRide(MountInfo? mount)
    {
        RideCfgID = mount?.cfgId ?? 0;
        HasMount = mount != null;
        BattlePower = RideManager.GetFighting(mount).ToString();
        BtnActivationShow = mount != null && !Rides.IsActivation(mount.mountId);
        BtnRideName = Words.Of(mount != null && Rides.IsRiding(mount.mountId) ? RideText + 1 : RideText);
        if (RideManager.Grade(RideCfgID) is { } row)
        {
            RideName = RideManager.GetNameWithColor(row);
            RideRarityIcon = GameDataUtils.GetIcon(row.iconWord);
            RideUIView.Instance!.Stage.SetModel(row.model);
        }
        RideUIView.Instance!.Stage.ShowModel(mount != null);
        RefreshGrowth();
        RefreshSubSkillUI();
        RefreshSubBagUI();
    }

    public void OnBtnActivation() => WithMount(static mount => Rides.SendActivation(mount.mountId));

    public void OnBtnRide() => WithMount(static mount => Rides.SendChangeMount(mount.mountId));

    public void OnBtnInherit() => WithMount(static _ => UIManagerControl.Instance.OpenUI("RideInheritUI"));

    public void OnBtnBook() => UIManagerControl.Instance.OpenUI("RideBookUI");

    /// <summary>Takes one that waits in the bag, or leads to the tale that gives one, or tells when it will begin.</summary>
    public void OnBtnObtain()
    {
        if (BackpackManager.Instance.GetGoodByType(MountItem, Animal).FirstOrDefault() is { } waiting)
        {
            BackpackManager.Instance.SendUseGood(waiting.GetLongId(), 1, waiting.LocalItem!.promptWay);
            return;
        }
        if (MainTaskManager.Instance.GetTask(FirstMountQuest, out var tale) && MainTaskManager.Instance.ExecuteTask(tale, false, true))
        {
            RideUIView.Instance!.Close();
            return;
        }
        Dialog.Tell(NoMountText);
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    private void WithMount(Action<MountInfo> act)
    {
        if (Mount is { } mount)
        {
            act(mount);
        }
        else
        {
            OnBtnObtain();
        }
    }

    private void RefreshSubBagUI()
    {
        if (!SubBtnBag)
        {
            return;
        }
        var mounts = Rides.GetMountInfosInBag();
        BagItems.Clear();
        BagItems.Add(Enumerable.Range(0, Math.Max(LeastBagCells, mounts.Count)).Select(place =>
        {
            var mount = mounts.ElementAtOrDefault(place);
            var cell = BackpackTools.GetRideObservableItem(mount, OnBagItemClick, BackpackObservableItem.SelectOne);
            cell.SetIsSelected(mount != null && mount.cfgId == RideCfgID);
            return cell;
        }));
    }

    private static void OnBagItemClick(BackpackObservableItem item)
    {
        if (item.ItemRootOn)
        {
            RideCfgID = (int)item.id;
            Instance!.RefreshUI();
        }
    }
}
