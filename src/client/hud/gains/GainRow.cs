namespace Game;

/// <summary>One gain on its way up; its inner node moves and fades.</summary>
public class GainRow : Behaviour
{
    private const float FadeTime = 0.5f;
    private const float FloatHeight = 56;

    public BaseTweenPostion move;
    public BaseTweenAlphaBaseTime fade;
    public Image icon;
    public Text text;

    /// <param name="picture">null for none</param>
    public void Show(string content, SpriteRenderer? picture)
    {
        text.Content = content;
        icon.SceneObject.SetActive(picture is not null);
        ResourceManager.SetSprite(icon, picture);
    }

    /// <param name="time">seconds; without any it is there at once</param>
    public void MoveTo(float height, float time, Action arrived)
    {
        if (time > 0)
        {
            move.MoveTo(Vector3.UnitY * height, time, arrived);
            return;
        }
        move.Transform.LocalPosition = Vector3.UnitY * height;
        arrived();
    }

    public void FadeOut(Action gone) => fade.TweenAlpha(1, 0, 0, FadeTime, gone);

    /// <summary>Rises a little and then fades, without a column.</summary>
    public void Float(float duration, float delay, Action gone)
    {
        MoveTo(FloatHeight, delay, static () => { });
        fade.TweenAlpha(1, 0, delay, duration, gone);
    }

    /// <summary>Back to where the next gain begins.</summary>
    public void Reset()
    {
        move.Reset(false, true);
        fade.Reset(false, 1);
    }
}
