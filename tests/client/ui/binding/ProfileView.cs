/*
 * Supplies a small profile screen and its view models for binding tests. ProfileView.Markup
 * describes the nodes and puts a ProfileModel on the view's own node; DataBinding and
 * EventsBinding then tie those nodes to model members by name. Methods of ProfileModel record
 * their calls in Calls, so a test can press a control and read what arrived.
 */
namespace Game.Tests;

public class ProfileModel : ViewModelBase
{
    public readonly List<string> Calls = [];

    /// <summary>
    /// The initial value goes straight to the backing field, so Set is not called for it during
    /// construction.
    /// </summary>
    public string Title { get; set => Set(ref field, value); } = "旅人";

    public int Level { get; set => Set(ref field, value); } = 7;

    public bool IsNew { get; set => Set(ref field, value); }

    public bool CanAct { get; set => Set(ref field, value); } = true;

    public bool IsQuiet { get; set => Set(ref field, value); }

    public float Volume { get; set => Set(ref field, value); } = 0.25f;

    public string Motto { get; set => Set(ref field, value); } = "";

    public PetRow Pet { get; set => Set(ref field, value); }

    public void OnAct() => Calls.Add("act");

    public void OnTake(int count) => Calls.Add($"take {count}");

    public void OnHold(SceneObject button) => Calls.Add($"hold {button.Name}");

    public void OnLetGo() => Calls.Add("let go");

    /// <summary>
    /// Reads Motto at the moment of the call, so the input's text must have reached the model
    /// before the submit does.
    /// </summary>
    public void OnSubmit() => Calls.Add($"submit {Motto}");

    public void OnFail() => throw new InvalidOperationException("no luck");
}

public class PetRow : ObservableObject
{
    /// <summary>
    /// A plain field, so choosing a row sends no change message.
    /// </summary>
    public PetRow Chosen;

    public string Name { get; set => Set(ref field, value); }

    public void OnChoose(PetRow row) => Chosen = row;
}

/// <summary>Binds what its markup holds; tests add more.</summary>
public class ProfileView : BaseUIBehaviour
{
    /// <summary>
    /// A line starting with + adds a component to the node above it. The names here must match the
    /// strings used in the two binding methods, which the compiler can't check.
    /// </summary>
    public const string Markup = """
        view ProfileUI ProfileView
          +ProfileModel
          text Title at=top size=300x40
          text Level at=top:0,50 size=300x40
          image Mark at=topright size=40x40
          orange BtnAct at=bottom "行动"
          orange BtnTake at=bottom:0,80 "领取"
            +ButtonParamater ParamaterType=Static StaticParamater=3
          toggle Quiet at=left size=40x40
          slider Volume at=center size=300x20 handle=check_on
          input Motto at=center:0,100 size=300x40
        """;

    public ProfileModel Model => GetComponent<ProfileModel>();

    protected override void Awake() => AwakeBase(BindingContext.BindingContextMode.MonoBinding, false);

    protected override void DataBinding()
    {
        BindText("Title", nameof(ProfileModel.Title));
        // The format wraps the value, so the starting level 7 reads "Lv.7".
        BindText("Level", nameof(ProfileModel.Level), "Lv.{0}");
        BindVisible("Mark", nameof(ProfileModel.IsNew));
        BindToggle("Quiet", nameof(ProfileModel.IsQuiet)).OffWhenDisable = false;
        Bind<SliderBinder>("Volume").ValueBinding.MemberName = nameof(ProfileModel.Volume);
        BindInput("Motto", nameof(ProfileModel.Motto)).SubmitBinding.MemberName = nameof(ProfileModel.OnSubmit);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnAct", nameof(ProfileModel.OnAct)).EnabledBinding.MemberName = nameof(ProfileModel.CanAct);
        // The argument comes from the ButtonParamater in the markup: its static 3 reaches OnTake
        // as an int and is recorded as "take 3".
        BindClick("BtnTake", nameof(ProfileModel.OnTake));
    }
}
