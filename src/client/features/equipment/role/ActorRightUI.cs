namespace Game;

/// <summary>The four elements of the role, each a way to its arts.</summary>
public class ActorRightUI : UIBase<ActorRightUI>
{
    public static void GoToElement(int element)
    {
        if (ElementUI.OpenView() is { } view)
        {
            view.ResetTypeUI(element, 1);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("ElementGround", static () => GoToElement(1));
        On("ElementFire", static () => GoToElement(2));
        On("ElementWater", static () => GoToElement(3));
        On("ElementLighting", static () => GoToElement(4));
    }
}
