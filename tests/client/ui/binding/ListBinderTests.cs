namespace Game.Tests;

public class ShelfModel : ViewModelBase
{
    public ObservableCollection<PetRow> Rows { get; set => Set(ref field, value); } = [];
}

public class ShelfView : BaseUIBehaviour
{
    protected override void Awake() => AwakeBase(BindingContext.BindingContextMode.MonoBinding, false);
}

public sealed class ListBinderTests : IDisposable
{
    private readonly ViewStage stage = new();
    private readonly ShelfView view;
    private readonly ShelfModel model;

    public ListBinderTests()
    {
        view = stage.Open<ShelfView>("""
            view ShelfUI ShelfView
              +ShelfModel
              column List at=center size=300x600
                +ListBinder SourceBinding=Rows Prefab=@Row mLoadNumberFrame=2
                box Row size=300x40
                  +BindingContext
                  text Name size=200x40
                    +TextBinder LabelBinding=Name
                  button Choose at=right size=40x40
                    +ButtonParamater ParamaterType=Context
                    +ButtonBinder OnClickBinding=OnChoose
            """);
        model = view.GetComponent<ShelfModel>();
    }

    private string Shown
    {
        get
        {
            var rows = view.FindTransform("List").Where(row => row.SceneObject.ActiveSelf);
            return string.Join(' ', rows.Select(row => row.GetComponentInChildren<Text>().Content));
        }
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void NewRowsComeAFewAFrameAndKeptOnesAtOnce()
    {
        Fill("a", "b", "c");
        Assert.Equal("", Shown);
        Step();
        Assert.Equal("a b", Shown);
        Step();
        Assert.Equal("a b c", Shown);

        model.Rows.Clear();
        Assert.Equal("", Shown);
        Fill("d", "e", "f", "g");
        Step();
        Assert.Equal("d e f", Shown);
        Step();
        Assert.Equal("d e f g", Shown);
        Assert.Equal(["Row", "_Item 0", "_Item 1", "_Item 2", "_Item 3"], view.FindTransform("List").Select(row => row.Name));
    }

    [Fact]
    public void ARemovedRowLeavesItsPlaceToTheNext()
    {
        Fill("a", "b", "c");
        Step();
        Step();
        model.Rows[0].Name = "A";
        model.Rows.Remove(model.Rows[1]);
        Assert.Equal("A c", Shown);
        Fill("d");
        Step();
        Assert.Equal("A d c", Shown);

        var old = model.Rows;
        model.Rows = [new PetRow { Name = "new" }];
        old.Add(new PetRow { Name = "late" });
        Step();
        Assert.Equal("new", Shown);
    }

    [Fact]
    public void AHiddenListCatchesUp()
    {
        Fill("a");
        Step();
        view.SceneObject.SetActive(false);
        Fill("b");
        view.SceneObject.SetActive(true);
        Step();
        Assert.Equal("a b", Shown);

        stage.Click(view.FindTransform("List").GetChild(2).Find("Choose"));
        Assert.Same(model.Rows[1], model.Rows[1].Chosen);
    }

    private void Fill(params string[] names) => model.Rows.Add(names.Select(name => new PetRow { Name = name }));

    private void Step() => stage.Player.Step();
}
