namespace Game;

/// <summary>A text in pictures, one for each of its characters. The children show them; what has no child isn't seen.</summary>
public class DigitRow : Behaviour
{
    private const string Plus = "plus";

    /// <param name="prefix">what the sprites of the digits are called by</param>
    public void Show(string text, string prefix)
    {
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var digit = Transform.GetChild(i);
            digit.SceneObject.SetActive(i < text.Length);
            if (i < text.Length)
            {
                ResourceManager.SetIconSprite(digit.GetComponent<Image>()!, text[i] == '+' ? Plus : prefix + text[i]);
            }
        }
    }
}
