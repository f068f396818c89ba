namespace Game;

public class PyramidStageItem : BaseUIBehaviour
{
    public void Show(string name, string time, string condition)
    {
        SetText("StepNameText", name);
        SetText("StepTimeText", time);
        SetText("StepQualificationText", condition);
    }
}
