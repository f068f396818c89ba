namespace Game;

public static partial class UIUtils
{
    /// <summary>Draws a number with one picture a digit: the children of the parent, made as they are needed.</summary>
    /// <param name="imagePrefix">names the sprites, together with the digit</param>
    public static void ShowImageText(Transform parent, long num, string imagePrefix)
    {
        var digits = num.ToString();
        while (parent.ChildCount < digits.Length)
        {
            AddDigit(parent, parent.ChildCount);
        }
        ShowDigits(parent, digits, imagePrefix, parent.ChildCount);
    }

    /// <param name="notDestroyChildName">the parent's last child, which stays behind the digits</param>
    public static void ShowImageText(Transform parent, long num, string imagePrefix, string notDestroyChildName)
    {
        var digits = num.ToString();
        var last = parent.ChildCount > 0 ? parent.GetChild(parent.ChildCount - 1) : null;
        while (parent.ChildCount < digits.Length + 1)
        {
            AddDigit(parent, Math.Max(parent.ChildCount - 1, 0));
        }
        if (last != null && last.Name == notDestroyChildName)
        {
            last.SetAsLastSibling();
        }
        ShowDigits(parent, digits, imagePrefix, parent.ChildCount - 1);
    }

    private static void AddDigit(Transform parent, int index) =>
        ViewTools.SetParent(parent, new SceneObject(index.ToString(), typeof(RectTransform), typeof(Image)), false);

    private static void ShowDigits(Transform parent, string digits, string imagePrefix, int places)
    {
        for (var i = 0; i < places; i++)
        {
            var place = parent.GetChild(i).SceneObject;
            place.SetActive(i < digits.Length);
            if (i < digits.Length)
            {
                var image = place.GetComponent<Image>()!;
                ResourceManager.SetSprite(image, ResourceManager.GetIconSprite(imagePrefix + digits[i]));
                image.SetNativeSize();
            }
        }
    }
}
