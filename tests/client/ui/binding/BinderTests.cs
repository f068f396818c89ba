namespace Game.Tests;

/// <summary>Binders one by one, on an object of their own with the controls that they need.</summary>
public sealed class BinderTests : IDisposable
{
    private readonly ViewStage stage = new();
    private readonly SceneObject root = new("Root", typeof(RectTransform), typeof(Image), typeof(LayoutElement));

    public BinderTests() => root.Transform.SetParent(stage.Canvas, false);

    public void Dispose() => stage.Dispose();

    [Fact]
    public void TextsAreFormattedAndSized()
    {
        var text = root.AddComponent<Text>();
        var binder = root.AddComponent<TextBinder>();
        (binder.FormatString, binder.SetHeight) = ("{0}%\nof all", true);
        binder.UpdateLabel(50);
        Assert.Equal("50%\nof all", text.Content);
        Assert.Equal(text.PreferredHeight, text.RectTransform.Size.Y);
        binder.FormatString = "";
        binder.UpdateLabel(null);
        binder.UpdateColor(Color.Yellow);
        Assert.Equal(("", Color.Yellow), (text.Content, text.Color));
    }

    [Fact]
    public void SpritesTellTheLayoutWhetherTheyAreThere()
    {
        var binder = root.AddComponent<ImageBinder>();
        binder.SetLayoutIgnoreWhenEmpty = binder.SetNativeSize = true;
        foreach (var name in new[] { "Empty", "sword" })
        {
            var carrier = new SceneObject("Carrier").AddComponent<SpriteRenderer>();
            carrier.Sprite = new Sprite(new Texture(30, 20)) { Name = name };
            binder.UpdateSprite(carrier);
            Assert.Equal(name == "Empty", root.GetComponent<LayoutElement>().IgnoreLayout);
        }
        Assert.Equal(("sword", new Vector2(30, 20)), (binder.Target.Sprite.Name, binder.Target.RectTransform.Size));

        binder.UpdateHSV(ImageColorMgr.HSVId.WhiteBlack);
        Assert.Equal(0, binder.Target.Color.B);
        binder.UpdateSprite("sword");
        Assert.EndsWith("===arg invalid, it need arg is sprite.", stage.Log.Errors.Single());
    }

    [Theory]
    [InlineData(ImageType.Filled, 1.7f, 1)]
    [InlineData(ImageType.Filled, 0.3f, 0.3f)]
    [InlineData(ImageType.Simple, 0.3f, 30)]
    public void BarsFillByTheirKind(ImageType type, float value, float expected)
    {
        var image = root.GetComponent<Image>();
        image.Type = type;
        root.AddComponent<FillAmmountBinder>().UpdateFill(value);
        Assert.Equal(expected, type == ImageType.Filled ? image.FillAmount : image.RectTransform.Size.X, 0.001f);
    }

    [Fact]
    public void VisibilityHasTargetsOrIsItsOwn()
    {
        var (shown, hidden) = (new SceneObject("Shown"), new SceneObject("Hidden"));
        var binder = root.AddComponent<VisibilityBinder>();
        binder.InverseTarget = hidden;
        binder.UpdateState(true);
        Assert.Equal((true, false), (root.ActiveSelf, hidden.ActiveSelf));
        binder.Targets.Add(shown);
        binder.UpdateState(null);
        Assert.Equal((false, true), (shown.ActiveSelf, hidden.ActiveSelf));
        binder.Targets.Clear();
        binder.InverseTarget = null;
        binder.UpdateState(false);
        Assert.False(root.ActiveSelf);
    }

    [Theory]
    [InlineData(false, CompareConditionEnum.Equal, "2", "2")]
    [InlineData(true, CompareConditionEnum.Equal, 2, "2")]
    [InlineData(true, CompareConditionEnum.Greater, 2, "3")]
    [InlineData(true, CompareConditionEnum.GreaterOrEqual, 2, "2 3")]
    [InlineData(true, CompareConditionEnum.Less, 2, "1")]
    [InlineData(true, CompareConditionEnum.LessOrEqual, 2, "1 2")]
    [InlineData(true, CompareConditionEnum.Greater, null, "1 2 3")]
    [InlineData(false, CompareConditionEnum.Equal, null, "")]
    public void StatesShowTheirTargets(bool asNumbers, CompareConditionEnum condition, object value, string expected)
    {
        var binder = root.AddComponent<VisualStatesBinder>();
        (binder.IntConvert, binder.CompareCondition) = (asNumbers, condition);
        binder.Targets = "123".Select(state => new VisualStatesBinder.StateValue { Target = new SceneObject(), Value = $"{state}" }).ToList();
        binder.UpdateState(value);
        Assert.Equal(expected, string.Join(' ', binder.Targets.Where(state => state.Target.ActiveSelf).Select(state => state.Value)));
    }

    [Fact]
    public void AStateIsAWordInAnyLetterCase()
    {
        var binder = stage.Open<VisualStateBinder>("""
            item Cell size=40x40
              +VisualStateBinder ValidState=OPEN Targets=@Mark
              box Mark
            """);
        var mark = binder.Transform.Find("Mark").SceneObject;
        binder.UpdateState("opened");
        Assert.False(mark.ActiveSelf);
        binder.UpdateState(FileMode.Open);
        Assert.True(mark.ActiveSelf);
    }

    [Fact]
    public void ACopyTakesThePlaceOfTheLast()
    {
        var binder = root.AddComponent<SpawnInstanceBinder>();
        (binder.Target, binder.MakeChild) = (root.Transform, true);
        root.Transform.Position = new Vector3(5, 6, 0);
        binder.UpdateState(new SceneObject("Template"));
        var first = binder.instance;
        binder.UpdateState(new SceneObject("Other"));
        stage.Player.Step();
        Assert.True(first == null);
        Assert.Equal(("Other", new Vector3(5, 6, 0)), (binder.instance.Name, binder.instance.Transform.Position));
        binder.UpdateState(null);
        Assert.Null(binder.instance);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 0.5f)]
    [InlineData(7, 0)]
    [InlineData(5, 0.25f)]
    public void ElementsHangWhereTheModelSays(int alignment, float anchor)
    {
        var rect = (RectTransform)root.Transform;
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f, 0.25f);
        root.AddComponent<UtilsBinder>().SetAlignment(new Vector3(3, -4, alignment));
        Assert.Equal((new Vector2(0.5f, anchor), new Vector2(3, -4)), (rect.AnchorMax, rect.AnchoredPosition));
    }

    /// <summary>A short press is a click; a long one calls once, or on every frame, and then tells its end.</summary>
    [Theory]
    [InlineData(4, false, "act")]
    [InlineData(6, false, "hold BtnAct, let go")]
    [InlineData(6, true, "hold BtnAct, hold BtnAct, let go")]
    public void AHeldButtonDoesSomethingElse(int tenths, bool again, string expected)
    {
        var view = stage.Open<ProfileView>(ProfileView.Markup);
        var button = view.FindTransform("BtnAct").SceneObject;
        EngineObject.DestroyNow(button.GetComponent<ButtonBinder>());
        var binder = button.AddComponent<ButtonCustomBinder>();
        binder.IsDownSuccession = again;
        binder.OnClickBinding.MemberName = nameof(ProfileModel.OnAct);
        binder.OnDownBinding.MemberName = nameof(ProfileModel.OnHold);
        binder.OnUpBinding.MemberName = nameof(ProfileModel.OnLetGo);

        stage.Press(button.Transform);
        for (var i = 0; i < tenths; i++)
        {
            stage.Host.Step(0.1f);
        }
        stage.Release();
        Assert.Equal(expected, string.Join(", ", view.Model.Calls));
    }

    [Fact]
    public void TogglesOfAGroupTellTheModelBothChanges()
    {
        var view = stage.Open<ProfileView>(ProfileView.Markup);
        view.SceneObject.AddComponent<ToggleGroup>();
        var first = view.FindComponent<ToggleBinder>("Quiet");
        var other = EngineObject.Instantiate(first.SceneObject, view.Transform).GetComponent<ToggleBinder>();
        other.ValueBinding.MemberName = nameof(ProfileModel.IsNew);
        ((RectTransform)other.Transform).AnchoredPosition += new Vector2(100, 0);
        first.Target.Group = other.Target.Group;

        stage.Click(first);
        stage.Click(other);
        Assert.Equal((false, true), (view.Model.IsQuiet, view.Model.IsNew));
        other.OffWhenDisable = true;
        view.SceneObject.SetActive(false);
        Assert.False(view.Model.IsNew);
    }

    [Fact]
    public void AKeyCanWantTwoQuickPresses()
    {
        var view = stage.Open<ProfileView>(ProfileView.Markup);
        var binder = view.SceneObject.AddComponent<KeyBinder>();
        (binder.Key, binder.RequireDouble) = (Key.Space, true);
        binder.CommandBinding.MemberName = nameof(ProfileModel.OnAct);
        foreach (var (wait, calls) in new[] { (0f, 0), (0.06f, 1), (0f, 1), (0.06f, 2), (0f, 2), (0.3f, 2) })
        {
            stage.Host.StepSeconds(wait);
            stage.Player.Press(Key.Space);
            Assert.Equal(calls, view.Model.Calls.Count);
        }
    }
}
