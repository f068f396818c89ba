/*
 * Drives a window from outside through Xlib and the XTest extension, as a pointer, a keyboard and
 * a desktop would. The constructor opens the connection, looks up the window by its title and
 * gives it the focus, so the window must already be there. All later requests go through Send,
 * which waits until the display has handled them, so they take effect in the order of the calls.
 * Dispose closes the connection, after which no other method may be called.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Engine;
using Play;

namespace Drive;

/// <summary>Moves the display's own pointer and presses its keys, so that the game's window has to understand them.</summary>
internal sealed partial class DesktopHand : Hand, IDisposable
{
    private const int LeftButton = 1;
    private const int WheelUp = 4;
    private const int WheelDown = 5;
    private const int ClientMessage = 33;
    /// <summary>
    /// With this format Xlib expects an array of C longs, not of 32-bit values, which is why the
    /// values are passed as nint.
    /// </summary>
    private const int FormatOfLongs = 32;

    private readonly nint display;
    private readonly nint window;
    /// <summary>
    /// The highest key code of the display; Type gives it a new meaning for each letter. Key codes
    /// end at 255, so a byte holds it.
    /// </summary>
    private readonly byte spareKey;

    public DesktopHand(string title)
    {
        // Without a name, Xlib takes the display from the environment variable DISPLAY.
        display = XOpenDisplay(null);
        window = FindWindow(title);
        XDisplayKeycodes(display, out _, out var last);
        spareKey = (byte)last;
        // Simulated keys go to whichever window has the focus, so without this they would miss the
        // game.
        Focus(true);
    }

    /// <summary>
    /// The game counts y from the bottom and X from the top of the window: at a height of 720, y =
    /// 700 becomes 20.
    /// </summary>
    public override void Move(Vector2 point) =>
        Send(() => XWarpPointer(display, 0, window, 0, 0, 0, 0, (int)point.X, Screen.Height - (int)point.Y));

    public override void Press() => Send(() => XTestFakeButtonEvent(display, LeftButton, true, 0));

    public override void Release() => Send(() => XTestFakeButtonEvent(display, LeftButton, false, 0));

    public override void Press(Key key) => Send(() => XTestFakeKeyEvent(display, CodeOf(key), true, 0));

    public override void Release(Key key) => Send(() => XTestFakeKeyEvent(display, CodeOf(key), false, 0));

    /// <summary>No keyboard has a key for every letter, so a spare key becomes the one that is needed.</summary>
    public override void Type(char letter) => Send(() =>
    {
        // One symbol for the key alone and one for it with Shift, so the letter comes out the same
        // either way.
        nint[] symbols = [SymbolOf(letter), SymbolOf(letter)];
        XChangeKeyboardMapping(display, spareKey, symbols.Length, symbols, 1);
        // The new meaning must be in force before the key goes down, or the press could be read as
        // the letter before. The mapping belongs to the whole display and stays until the next
        // letter.
        XSync(display, false);
        XTestFakeKeyEvent(display, spareKey, true, 0);
        XTestFakeKeyEvent(display, spareKey, false, 0);
    });

    /// <summary>One notch; the display takes the wheel for two more buttons.</summary>
    public void Scroll(bool up) => Send(() =>
    {
        XTestFakeButtonEvent(display, up ? WheelUp : WheelDown, true, 0);
        XTestFakeButtonEvent(display, up ? WheelUp : WheelDown, false, 0);
    });

    public void Resize(int width, int height) => Send(() => XResizeWindow(display, window, width, height));

    /// <summary>
    /// Giving the focus to the root window takes it from the game without needing a second window.
    /// </summary>
    public void Focus(bool isOurs) => Send(() => XSetInputFocus(display, isOurs ? window : XDefaultRootWindow(display), 0, 0));

    /// <summary>As a desktop notes it on a window that it hides.</summary>
    public void Minimize(bool isHidden) => Send(() =>
    {
        // The values that the window manager conventions give to WM_STATE. The second long of the
        // property is the icon's window, here none. Only the property changes; the window itself
        // stays mapped.
        const int Normal = 1, Iconic = 3;
        var state = XInternAtom(display, "WM_STATE", false);
        XChangeProperty(display, window, state, state, FormatOfLongs, 0, [isHidden ? Iconic : Normal, 0], 2);
    });

    /// <summary>What a desktop does when its close button is pressed.</summary>
    public void CloseWindow() => Send(() =>
    {
        // Type, serial, sent, display, window, message, format and five values; an event has room for 24 longs.
        var message = new nint[24];
        // Each field takes a whole long in the 64-bit layout, so the index is the field's place in
        // the list above: 4 is the window and 7 the first of the five values. That value asks the
        // program to close its window itself, rather than destroying it from here.
        message[0] = ClientMessage;
        message[4] = window;
        message[5] = XInternAtom(display, "WM_PROTOCOLS", false);
        message[6] = FormatOfLongs;
        message[7] = XInternAtom(display, "WM_DELETE_WINDOW", false);
        XSendEvent(display, window, false, 0, message);
    });

    public void Dispose() => XCloseDisplay(display);

    /// <summary>
    /// Xlib collects requests in a buffer; XSync sends them off and waits until they are processed.
    /// Passing false keeps the events that have arrived meanwhile.
    /// </summary>
    private void Send(Action request)
    {
        request();
        XSync(display, false);
    }

    private nint FindWindow(string title)
    {
        // Gives only the direct children of the root, in memory that belongs to Xlib; hence the
        // copy, and XFree after it.
        XQueryTree(display, XDefaultRootWindow(display), out _, out _, out var children, out var count);
        var windows = new nint[count];
        Marshal.Copy(children, windows, 0, count);
        XFree(children);
        var utf8 = XInternAtom(display, "UTF8_STRING", false);
        var name = XInternAtom(display, "_NET_WM_NAME", false);
        // Throws when no window has the title, so a hand without a window can't come into being.
        return windows.First(candidate =>
        {
            // The length counts units of four bytes, so up to 1024 bytes of a title are read. Xlib
            // puts a zero byte after the value, which lets it be read as a string; a window
            // without the property gives null and doesn't match.
            XGetWindowProperty(display, candidate, name, 0, 256, false, utf8, out _, out _, out _, out _, out var text);
            var isIt = Marshal.PtrToStringUTF8(text) == title;
            XFree(text);
            return isIt;
        });
    }

    /// <summary>
    /// XTest wants the code of a physical key, which depends on the keyboard layout, so the symbol
    /// is looked up first. Letters use the lower-case character: Key.C gives 'a' + 2, that is 'c'.
    /// This needs Key.A to Key.Z to follow one another.
    /// </summary>
    private byte CodeOf(Key key) => XKeysymToKeycode(display, key switch
    {
        Key.Escape => 0xff1b,
        Key.Enter => 0xff0d,
        Key.Backspace => 0xff08,
        Key.Left => 0xff51,
        Key.Up => 0xff52,
        Key.Right => 0xff53,
        Key.Down => 0xff54,
        Key.End => 0xff57,
        >= Key.A and <= Key.Z => 'a' + (key - Key.A),
        _ => throw new ArgumentOutOfRangeException(nameof(key), key, "this hand doesn't know the key yet"),
    });

    /// <summary>
    /// X symbols up to 255 equal the Latin-1 character; others are the Unicode number plus
    /// 0x1000000, so 江 (U+6C5F) becomes 0x1006C5F.
    /// </summary>
    private static nint SymbolOf(char letter) => letter < 256 ? letter : 0x1000000 + letter;

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XQueryTree(nint display, nint window, out nint root, out nint parent, out nint children, out int count);

    /// <summary>
    /// Offset and length are in units of four bytes, whatever the format of the property.
    /// </summary>
    [LibraryImport("libX11.so.6")]
    private static partial int XGetWindowProperty(
        nint display, nint window, nint name, nint offset, nint length, [MarshalAs(UnmanagedType.Bool)] bool deletes, nint type,
        out nint actualType, out int format, out nint count, out nint left, out nint value);

    [LibraryImport("libX11.so.6")]
    private static partial int XChangeProperty(
        nint display, nint window, nint name, nint type, int format, int mode, nint[] values, int count);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, [MarshalAs(UnmanagedType.Bool)] bool mustExist);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(nint memory);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, [MarshalAs(UnmanagedType.Bool)] bool forgets);

    [LibraryImport("libX11.so.6")]
    private static partial int XSetInputFocus(nint display, nint window, int revertTo, nint time);

    [LibraryImport("libX11.so.6")]
    private static partial int XResizeWindow(nint display, nint window, int width, int height);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, [MarshalAs(UnmanagedType.Bool)] bool propagates, nint mask, nint[] message);

    [LibraryImport("libX11.so.6")]
    private static partial int XWarpPointer(
        nint display, nint from, nint to, int fromX, int fromY, int fromWidth, int fromHeight, int x, int y);

    [LibraryImport("libX11.so.6")]
    private static partial byte XKeysymToKeycode(nint display, nint symbol);

    [LibraryImport("libX11.so.6")]
    private static partial int XDisplayKeycodes(nint display, out int first, out int last);

    [LibraryImport("libX11.so.6")]
    private static partial int XChangeKeyboardMapping(nint display, int first, int symbolsPerKey, nint[] symbols, int count);

    /// <summary>
    /// Unlike XSendEvent, this acts as if a real device had moved, so the event carries no mark of
    /// having been sent by a program.
    /// </summary>
    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeButtonEvent(nint display, int button, [MarshalAs(UnmanagedType.Bool)] bool isDown, nint delay);

    [LibraryImport("libXtst.so.6")]
    private static partial int XTestFakeKeyEvent(nint display, int code, [MarshalAs(UnmanagedType.Bool)] bool isDown, nint delay);
}
