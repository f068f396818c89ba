using GameData;

namespace Game;

/// <summary>Presents a god weapon that has come. At a press it flies to the button behind which one finds what it brings.</summary>
public class GetGodWeaponUI : UIBase<GetGodWeaponUI>
{
    private const float DRIFT_SPEED = 850;
    private const uint TimeToLook = 500;
    private const uint TimeOfArrival = 300;
    private const int IconFX = 3907;
    private const int ArrivalFX = 3305;
    private const int Depth = 14001;

    private static readonly Vector2 StartPlace = new(-230, 10);

    private RectTransform icon = null!;
    private RectTransform target = null!;
    private Artifact? weapon;
    private Action? next;
    private bool canClick;
    private bool isMoving;
    private float distance;
    private uint timer;
    private int effect;

    /// <param name="nextAction">runs after the presentation, not when the view is hidden before</param>
    public void SetData(int godId, Action nextAction)
    {
        next = nextAction;
        weapon = GameTables.Instance.Row<Artifact>(godId);
        if (weapon == null)
        {
            ExecuteNext();
            return;
        }
        MainTaskManager.Instance.StopToNPC(true); // the weapon before it has sent the role on
        SetText("txName", Words.Of(weapon.name));
        ResourceManager.SetSprite(FindComponent<Image>("WeaponIcon"), GameDataUtils.GetIcon(weapon.model));
        var bonus = GodWeaponBonus.Of(weapon);
        SetText("txTitle", bonus == null ? "" : TitleOf((GodWeaponSystem)weapon.system) + bonus.Name);
        SetText("txContent", bonus?.Description ?? "");
        Reset();
        effect = FXSpineManager.Instance.ReplaySpine(effect, IconFX, icon, prefabName, Depth);
        timer = TimerHeap.AddTimer(TimeToLook, 0, () => canClick = true);
    }

    protected override void InitUI()
    {
        base.InitUI();
        icon = FindComponent<RectTransform>("ContinueIcon");
        target = FindComponent<RectTransform>("JumpDriftUIPos");
        On("MaskScreen", OnClickMask);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(timer);
        FXSpineManager.Instance.DeleteSpine(effect, false);
        effect = 0;
        isMoving = canClick = false;
        Unlock();
    }

    protected override void Update()
    {
        if (isMoving)
        {
            DriftToTheTarget();
        }
    }

    private static string TitleOf(GodWeaponSystem system) => system switch
    {
        GodWeaponSystem.Skill => Words.Of(530528),
        GodWeaponSystem.Rune => Words.Of(530529),
        GodWeaponSystem.PassiveSkill => Words.Of(530530),
        GodWeaponSystem.Attributes => Words.Of(530531),
        _ => "",
    };

    private static void Unlock() => GuideManager.Instance.out_system_lock = GodWeaponManager.Instance.WeaponLock = false;

    private void Reset()
    {
        ShowPart("DescPanel", true);
        FindComponent<Image>("MaskScreen").Color = FindComponent<Image>("MaskScreen").Color with { A = 0.7f };
        (icon.AnchoredPosition, icon.LocalScale) = (StartPlace, Vector3.One);
        icon.SceneObject.SetActive(true);
    }

    private void OnClickMask()
    {
        if (!canClick || weapon == null)
        {
            return;
        }
        canClick = false;
        var place = target.Position;
        if (!SystemOpenManager.GetTargetPosition(weapon.areaIndex, weapon.widgetId, ref place, out var offset))
        {
            DriftFinished();
            return;
        }
        target.Position = place;
        target.LocalPosition = target.LocalPosition with { Z = 0 };
        target.AnchoredPosition += offset;
        distance = Vector2.Distance(icon.AnchoredPosition, target.AnchoredPosition);
        isMoving = true;
        ShowPart("DescPanel", false);
        FindComponent<Image>("MaskScreen").Color = Color.Clear;
    }

    /// <summary>It becomes smaller on its way.</summary>
    private void DriftToTheTarget()
    {
        var left = Vector2.Distance(icon.AnchoredPosition, target.AnchoredPosition);
        if (left > 1)
        {
            var step = Math.Min(1, DRIFT_SPEED * FrameClock.DeltaTime / left);
            icon.AnchoredPosition = Vector2.Lerp(icon.AnchoredPosition, target.AnchoredPosition, step);
            icon.LocalScale = new Vector3(float.Lerp(0.3f, 1, Math.Clamp(left / distance, 0, 1)));
            return;
        }
        isMoving = false;
        PlayThen(ArrivalFX, icon, Depth, TimeOfArrival, DriftFinished);
    }

    private void DriftFinished()
    {
        icon.SceneObject.SetActive(false);
        ExecuteNext();
    }

    /// <summary>What the player was about goes on.</summary>
    private void ExecuteNext()
    {
        Unlock();
        MainTaskManager.Instance.ExecuteTask(0, false);
        next?.Invoke();
    }
}
