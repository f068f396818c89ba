using Package;

namespace Game;

/// <summary>One mount takes over the way of another: what both are now, and will be.</summary>
public class RideInheritUIView : UIBase<RideInheritUIView>
{
    private const int HelpText = 1009909;
    private const int NoticeTitle = 621264;
    private const int BothText = 530433;
    private const int NothingText = 530434;
    private const int QuestionTitle = 530435;
    private const int Question = 1009911;
    private const int InheritText = 530436;

    private MountInfo? heir;
    private MountInfo? giver;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnQuestion", static () => SpecialInstanceDescUI.Open(UINodesManager.TopUIRoot, NoticeTitle, HelpText));
        On("BtnInherit", OnBtnInheritClick);
        ItemL.Chosen = mount => Choose(mount, giver);
        ItemR.Chosen = mount => Choose(heir, mount);
    }

    /// <summary>Begins with the mount of the window as the one that gains.</summary>
    protected override void UpdateDataUI() => Choose(RideManager.Instance.GetMountInfoByCfgId(RideUIViewModel.RideCfgID), null);

    private RideInheritItem ItemL => FindComponent<RideInheritItem>("ItemL");

    private RideInheritItem ItemR => FindComponent<RideInheritItem>("ItemR");

    public void Choose(MountInfo? left, MountInfo? right)
    {
        (heir, giver) = (left, right);
        var after = heir != null && giver != null
            ? MountGrowth.Inherit(GameTables.Instance, heir, giver, EntityWorld.Instance.EntSelf?.Lv ?? 0, RankUpChangeManager.Instance.CurRank)
            : (MountHeir?)null;
        ItemL.Show(heir, giver, after);
        ItemR.Show(giver, heir, giver == null ? null : new MountHeir { Grade = 1, Level = 1 });
    }

    private void OnBtnInheritClick()
    {
        if (heir is not { } left || giver is not { } right)
        {
            Toast.Show(BothText);
        }
        else if (right is { lv: 1, star: 1, exp: 0 })
        {
            Toast.Show(NothingText);
        }
        else
        {
            var goBack = static () => { };
            DialogBoxUIViewModel.Instance.ShowAsConfirm(
                Words.Of(QuestionTitle), Words.Of(Question), () => RideManager.Instance.SendInherit(left.mountId, right.mountId), goBack, false, Words.Of(InheritText));
        }
    }
}

/// <summary>One of the two, with what it is and will be.</summary>
public class RideInheritItem : BaseUIBehaviour
{
    private const int GradeText = 530437;

    private static readonly (int Name, Func<MountInfo, string> Now, Func<MountInfo, MountHeir, string> After)[] Lines =
    [
        (530438, static mount => mount.star + Words.Of(GradeText), static (_, after) => after.Grade + Words.Of(GradeText)),
        (530439, static mount => "Lv." + mount.lv, static (_, after) => "Lv." + after.Level),
        (530430, static mount => Now(mount, AttrType.HpLmt), static (mount, after) => RideManager.GetAttTarget(mount, after, AttrType.HpLmt)),
        (530431, static mount => Now(mount, AttrType.Atk), static (mount, after) => RideManager.GetAttTarget(mount, after, AttrType.Atk)),
        (530432, static mount => Now(mount, AttrType.MoveSpeed), static (mount, after) => RideManager.GetAttTarget(mount, after, AttrType.MoveSpeed)),
        (530441, static mount => mount.atk.ToString(), static (_, after) => after.Attack.ToString()),
        (530440, static mount => mount.hp.ToString(), static (_, after) => after.Health.ToString()),
    ];

    private MountInfo? mount;
    private MountInfo? other;

    public Action<MountInfo?> Chosen { private get; set; }

    /// <param name="notOffered">stands on the other side</param>
    /// <param name="after">null while it isn't known</param>
    public void Show(MountInfo? shown, MountInfo? notOffered, MountHeir? after)
    {
        (mount, other) = (shown, notOffered);
        FindComponent<RideItem>("Place").SetItem(mount == null ? RideItemState.Empty : RideItemState.Normal, mount);
        SetText("MountName", mount != null && RideManager.Grade(mount.cfgId) is { } row ? RideManager.GetNameWithColor(row) : "");
        ShowPart("BtnCancel", mount != null);
        for (var i = 0; i < Lines.Length; i++)
        {
            var (name, now, then) = Lines[i];
            FindComponent<GrowthLine>("Line" + (i + 1)).Show(Words.Of(name), mount == null ? "" : now(mount), mount != null && after is { } heir ? then(mount, heir) : "");
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("Place", () => RideSelectUIView.Open(RideManager.Instance.GetMountInfosInBag().Where(own => own.mountId != other?.mountId), Chosen));
        On("BtnCancel", () => Chosen(null));
    }

    private static string Now(MountInfo mount, AttrType type) => RideManager.GetAtt(mount, type, RideManager.AttCalculationType.BasicWithGrow, RideManager.AttWay.Now);
}
