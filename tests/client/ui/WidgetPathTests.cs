using GameData;

namespace Game.Tests;

public sealed class WidgetPathTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Theory]
    [InlineData("Title.0", "Title", true)]
    [InlineData("List;Icon", "Icon", false)]
    [InlineData("List;Row/Icon", "Icon", false)]
    [InlineData("List;Row;Icon", null, false)]
    [InlineData("Nowhere", null, false)]
    public void TablesNameWidgetsByTheirPaths(string path, string found, bool isStatic)
    {
        Tables.Fill(new UIWidgetTable { id = 1, uiId = 7, widgetName = path });
        Tables.Fill(new UINameTable { id = 7, name = "Guided" });
        var view = new SceneObject("Guided", typeof(RectTransform));
        Child(view, "Title");
        var icon = Child(Child(Child(view, "List"), "Row"), "Icon");
        view.AddComponent<UIBase>();
        UIManagerControl.Instance.InitLoadUI("Guided", null, UIType.NonPush, view);

        Assert.Equal(found, WidgetSystem.FindWidgetOnUI(1, true)?.Name);
        Assert.Equal(isStatic, WidgetSystem.IsStaticWidget(1));
        view.SetActive(false);
        Assert.Null(WidgetSystem.FindWidgetOnUI(1, true));
        Assert.Equal(found == "Icon" ? icon.Transform : null, found == "Icon" ? WidgetSystem.FindWidgetOnUI(1, false) : null);
    }

    [Fact]
    public void AClassServesSeveralTemplates()
    {
        foreach (var place in new[] { "Left", "Right" })
        {
            var row = new SceneObject(place + "Row");
            var title = Child(Child(row, place), "Title");
            Assert.Same(title.Transform, row.AddComponent<Row>().Title);
            Assert.Same(title.Transform.Parent, row.AddComponent<BaseUIBehaviour>().FindTransform(place));
        }
    }

    [Theory]
    [InlineData(false, "deep")]
    [InlineData(true, "high")]
    public void OfEqualNamesTheLastCountsOrTheFirst(bool isUnique, string expected)
    {
        var root = new SceneObject("Root");
        Child(Child(root, "high"), "Same");
        Child(Child(root, "deep"), "Same");
        Assert.Equal(expected + "/Same", WidgetPathManager.FillFullNameData("", root.Transform, isUnique)["Same"]);
    }

    private sealed class Row : BaseUIBehaviour
    {
        public Transform Title { get; private set; }

        protected override void InitUI() => Title = FindTransform("Title");
    }

    private static SceneObject Child(SceneObject parent, string name)
    {
        var child = new SceneObject(name, typeof(RectTransform));
        child.Transform.SetParent(parent.Transform, false);
        return child;
    }
}
