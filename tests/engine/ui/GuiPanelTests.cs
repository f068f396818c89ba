namespace Engine.Tests;

public sealed class GuiPanelTests : InterfaceFixture
{
    [Fact]
    public void APanelHasWhatItNamesInAFrame()
    {
        var panel = new SceneObject("Panel").AddComponent<Counter>();
        Host.Step(0.01f);
        Click(60, Screen.Height - 20);
        Click(60, Screen.Height - 20);
        Assert.Equal(2, panel.Count);
        Click(60, Screen.Height - 60);
        Input.Type("7");
        Host.Step(0.01f);
        Assert.Equal("7", panel.Typed);

        panel.Typed = "new";
        Host.Step(0.01f);
        Assert.Equal("new", panel.Typed);

        panel.HasButton = false;
        Host.Step(0.01f);
        Click(60, Screen.Height - 20);
        panel.HasButton = true;
        Host.Step(0.01f);
        Assert.Equal(2, panel.Count);

        panel.Closes = true;
        Click(60, Screen.Height - 20);
        Host.Step(0.01f);
        Assert.Empty(EngineObject.FindObjectsOfType<InputField>());
    }

    private sealed class Counter : GuiPanel
    {
        public int Count { get; private set; }

        public string Typed { get; set; } = "";

        public bool HasButton { get; set; } = true;

        public bool Closes { get; set; }

        protected override void OnGUI()
        {
            if (HasButton && Button(new Rect(10, 0, 100, 40), "more"))
            {
                Count++;
                Enabled = !Closes;
            }
            Typed = TextField(new Rect(10, 40, 100, 40), Typed);
        }
    }
}
