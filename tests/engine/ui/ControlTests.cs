namespace Engine.Tests;

public class ControlTests : InterfaceFixture
{
    [Fact]
    public void OneToggleOfAGroupIsOn()
    {
        var group = new SceneObject("Group").AddComponent<ToggleGroup>();
        var heard = new List<string>();
        var toggles = new[] { "a", "b", "c" }.Select((name, i) =>
        {
            var toggle = AddTarget<Toggle>(i * 50, 0, 40, 40);
            toggle.Group = group;
            toggle.ValueChanged = on => heard.Add(name + (on ? "+" : "-"));
            return toggle;
        }).ToArray();
        Click(10, 10);
        Click(60, 10);
        Click(60, 10);
        Assert.Equal(["a+", "a-", "b+"], heard);
        Assert.Equal(toggles[1], group.ActiveToggle);
        group.AllowSwitchOff = true;
        Click(60, 10);
        Assert.False(group.AnyOn);
    }

    [Fact]
    public void ASliderFollowsThePointerInItsRange()
    {
        var slider = AddTarget<Slider>(100, 0, 200, 20);
        slider.HandleRect = Add<RectTransform>(0, 0, 20, 20, slider.Transform);
        (slider.MinValue, slider.MaxValue, slider.WholeNumbers) = (10, 20, true);
        Press(200, 10);
        Assert.Equal(15, slider.Value);
        Move(262, 10);
        Assert.Equal(18, slider.Value);
        Move(900, 10);
        Assert.Equal(20, slider.Value);
        Assert.Equal(200, slider.HandleRect.LocalPosition.X, 0.01f);
        Release();
        slider.MaxValue = 12;
        Assert.Equal(12, slider.Value);
    }

    [Fact]
    public void AGroupSwitchesItsControlsOff()
    {
        var clicks = 0;
        var panel = Add<CanvasGroup>(0, 0, 200, 200);
        var button = AddTarget<Button>(0, 0, 50, 50, panel.Transform);
        button.Clicked = () => clicks++;
        panel.Interactable = false;
        Click(10, 10);
        Assert.Equal(0, clicks);
        Host.StepSeconds(0.2f);
        Assert.Equal(button.DisabledColor, button.GetComponent<Image>()!.Tint);
        panel.Interactable = true;
        Click(10, 10);
        Assert.Equal(1, clicks);
    }
}
