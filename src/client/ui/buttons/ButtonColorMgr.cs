/*
 * Finds a button's background sprite by name or by colour number, and switches a ButtonCustom on
 * or off together with the look of its two images. The numbers go through a fixed table: 2 looks
 * up "xqan", while 3 is not in it and gives null.
 */
namespace Game;

/// <summary>The backgrounds of buttons, and how a button is greyed.</summary>
public static class ButtonColorMgr
{
    public const int Blue = 1;
    public const int Green = 2;
    public const int ButtonPrivate = 101;

    public static SpriteRenderer? GetButton(string name) => ResourceManager.GetIconSprite(name);

    /// <summary>Null for another number.</summary>
    public static SpriteRenderer? GetButton(int color) => color switch
    {
        Blue => GetButton("xinanniu"),
        Green => GetButton("xqan"),
        ButtonPrivate => GetButton("zhanghaokuang"),
        _ => null,
    };

    public static void SetButtonEnable(bool bEnable, ButtonCustom buttonCustom, Image? bgUp, Image? bgDown)
    {
        // The two flags run opposite ways: bEnable false disables the button and passes true for
        // both images.
        buttonCustom.Enabled = bEnable;
        ImageColorMgr.SetImageColor(bgUp, !bEnable);
        ImageColorMgr.SetImageColor(bgDown, !bEnable);
    }

    public static class BTN
    {
        public const string ORANGE = "button_orange_1";
        public const string YELLOW = "button_yellow_1";
        public const string GRAY = "button_gray_1";
        public const string XUANXIANG = "xuanxiang_button";
    }
}
