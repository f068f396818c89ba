namespace Game;

/// <summary>A chapter of the trials.</summary>
public class DarkTrialUIChapterUnit : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => UIHelper.SetFenLeiAnNiuImg(FindTransform("DarkTrialUIChapterUnitImage").SceneObject, value ? "y_fenye1" : "y_fenye2", value, "DarkTrialUIChapterUnitText");
    }

    public void SetData(int name) => SetText("DarkTrialUIChapterUnitText", Words.Of(name));
}
