namespace Game;

/// <summary>A value that has grown: what it is, what it was and what it has become.</summary>
public partial class OOLevelUpUnit : ObservableObject
{
    public const int ShowEnd = 0;
    public const int Roll = 1;

    public string AttBegin { get; set => Set(ref field, value); }

    public string AttBegin1 { get; set => Set(ref field, value); }

    /// <summary>Per mille.</summary>
    public bool IsRate { get; set => Set(ref field, value); }

    /// <summary>From, to, and whether it shows that at once or counts.</summary>
    public Vector3 AttEnd { get; set => Set(ref field, value); } = new(0, 0, -1);
}

public class LevelUpUnit : BaseUIBehaviour
{
    private const int RollingSound = 10052;
    private const float Grown = 1.35f;
    private const float GrowTime = 0.01f;

    private Text lblEnd;
    private BaseTweenScale scale;
    private ChangeNumAnim count;
    private bool isRate;

    public void Num(Vector3 value)
    {
        count.SetRolling(false);
        ScaleTo(1);
        switch ((int)value.Z)
        {
            case OOLevelUpUnit.ShowEnd:
                lblEnd.Content = isRate ? AttrUtility.GetPercent((long)value.Y) : $"{(int)value.Y}";
                break;
            case OOLevelUpUnit.Roll:
                count.ShowChangeNumAnim(
                    isRate ? ChangeNumAnim.AnimType.Rate : ChangeNumAnim.AnimType.Normal, lblEnd, (int)value.X, (int)value.Y, () => ScaleTo(Grown), ShowStep, Arrive);
                break;
            default:
                lblEnd.Content = "";
                break;
        }
    }

    protected override void InitUI()
    {
        lblEnd = FindComponent<Text>("AttEnd");
        scale = XUtility.AddMissingComponent<BaseTweenScale>(lblEnd.SceneObject);
        count = XUtility.AddMissingComponent<ChangeNumAnim>(lblEnd.SceneObject);
    }

    protected override void DataBinding()
    {
        BindText("AttBegin", OOLevelUpUnit.Names.Attr_AttBegin);
        BindText("AttBegin1", OOLevelUpUnit.Names.Attr_AttBegin1);
        var end = Bind<ActionBinder>(".");
        end.CallActionOfBoolBinding.MemberName = OOLevelUpUnit.Names.Attr_IsRate;
        end.actoncall_bool = value => isRate = value;
        end.CallActionOfVec3Binding.MemberName = OOLevelUpUnit.Names.Attr_AttEnd;
        end.actoncall_vec3 = Num;
    }

    private void ShowStep(string number)
    {
        lblEnd.Content = number;
        SoundManager.Instance.CirculationPlayUI(RollingSound, false);
    }

    private void Arrive()
    {
        ScaleTo(1);
        EventDispatcher.Broadcast(EventNames.RollingNext);
    }

    private void ScaleTo(float size) => scale.ChangeScaleTo(new Vector3(size, size, 1), GrowTime);
}
