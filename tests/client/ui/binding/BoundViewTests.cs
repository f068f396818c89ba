namespace Game.Tests;

public sealed class BoundViewTests : IDisposable
{
    private readonly ViewStage stage = new();
    private readonly ProfileView view;
    private readonly ProfileModel model;

    public BoundViewTests()
    {
        view = stage.Open<ProfileView>(ProfileView.Markup);
        model = view.Model;
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void TheViewShowsItsModel()
    {
        Assert.Equal(("旅人", "Lv.7", 0.25f), (Text("Title"), Text("Level"), view.FindComponent<Slider>("Volume").Value));
        Assert.False(view.FindTransform("Mark").SceneObject.ActiveSelf);

        (model.Title, model.IsNew, model.IsQuiet, model.Motto) = ("剑圣", true, true, "不忘初心");
        Assert.Equal("剑圣", Text("Title"));
        Assert.True(view.FindTransform("Mark").SceneObject.ActiveSelf);
        Assert.True(view.FindComponent<Toggle>("Quiet").IsOn);
        Assert.Equal("不忘初心", view.FindComponent<InputField>("Motto").Text);
        Complaints.None(stage.Log.Errors);
    }

    [Fact]
    public void TheModelObeysThePlayer()
    {
        Click("BtnAct");
        Click("BtnTake");
        stage.Player.Press(Key.Enter); // is for what has an EnterKey
        Click("Quiet");
        stage.Player.Press(Key.Enter);
        Click("Volume");
        Click("Motto");
        Input.Type("一\t二");
        stage.Player.Step();
        stage.Player.Step();
        stage.Player.Press(Key.Enter);
        Assert.Equal(["act", "take 3", "submit 一二"], model.Calls);
        Assert.True(model.IsQuiet);
        Assert.Equal(0.5f, model.Volume, 0.01f);

        model.CanAct = false;
        Click("BtnAct");
        Assert.Equal(3, model.Calls.Count);
        Assert.Equal(0, view.FindComponent<Image>("BtnAct").Color.B);
    }

    [Fact]
    public void ALockedInterfaceChangesNothing()
    {
        UIMotionSystem.IsLock = true;
        Click("BtnAct");
        Click("Quiet");
        Click("Volume");

        Assert.Empty(model.Calls);
        Assert.Equal((false, 0.25f), (model.IsQuiet, model.Volume));
        Assert.Equal((false, 0.25f), (view.FindComponent<Toggle>("Quiet").IsOn, view.FindComponent<Slider>("Volume").Value));
    }

    [Fact]
    public void AHiddenPartCatchesUpWhenItIsShownAgain()
    {
        view.SceneObject.SetActive(false);
        model.Title = "游侠";
        Assert.Equal("旅人", Text("Title"));
        view.SceneObject.SetActive(true);
        Assert.Equal("游侠", Text("Title"));
    }

    [Fact]
    public void ADestroyedModelIsSilent()
    {
        EngineObject.DestroyNow(model);
        model.Title = "无名";
        model.Command(nameof(ProfileModel.OnAct));

        Assert.Equal("旅人", Text("Title"));
        Assert.Null(model.GetValue(nameof(ProfileModel.Title)));
        Assert.Empty(model.Calls);
    }

    /// <summary>Mistakes name the view, the widget and the member.</summary>
    [Fact]
    public void MistakesAreEasyToFind()
    {
        Add<TextBinder>("Title", "Titel");
        Assert.Equal("Canvas/ProfileUI/Title: TextBinder: Member not found ! Titel ProfileModel", stage.Log.Errors.Single());

        Add<VisibilityBinder>("Level", nameof(ProfileModel.Level));
        Assert.StartsWith("Canvas/ProfileUI/Level: VisibilityBinder of Level in ProfileModel: System.InvalidCastException", stage.Log.Errors[1]);
        Assert.Throws<InvalidCastException>(() => model.Level = 8);
        Assert.Equal("Lv.8", Text("Level"));

        view.FindComponent<ButtonBinder>("BtnAct").OnClickBinding.MemberName = nameof(ProfileModel.OnFail);
        Click("BtnAct");
        Assert.Equal("Canvas/ProfileUI/BtnAct: ButtonBinder of OnFail in ProfileModel: no luck", stage.Log.Errors[^2]);
    }

    [Fact]
    public void AContextShowsWhateverItIsGiven()
    {
        var box = stage.Open<BindingContext>("""
            item PetCell size=100x40
              +BindingContext ContextMode=MockBinding
              text Name
                +TextBinder LabelBinding=Name
            """);
        var name = box.GetComponentInChildren<Text>();
        var cat = new PetRow { Name = "猫" };
        box.DataInstance = cat;
        box.DataInstance = new { Name = "plain" };
        Assert.Equal("plain", name.Content);
        cat.Name = "silent";
        Assert.Equal("plain", name.Content);

        box.ContextMode = BindingContext.BindingContextMode.PropBinding;
        box.Transform.SetParent(view.Transform, false);
        box.PropertyName = nameof(ProfileModel.Pet);
        model.Pet = cat;
        box.OnEnableSelf();
        Assert.Equal("silent", name.Content);
        model.Pet = new PetRow { Name = "狗" };
        Assert.Equal("狗", name.Content);
    }

    private string Text(string widget) => view.FindComponent<Text>(widget).Content;

    private void Click(string widget) => stage.Click(view.FindTransform(widget));

    private void Add<T>(string widget, string member) where T : BindingBase
    {
        var binder = view.FindTransform(widget).SceneObject.AddComponent<T>();
        binder.GetBindingInfos()[0].MemberName = member;
        binder.Enabled = false;
        binder.Enabled = true;
    }
}
