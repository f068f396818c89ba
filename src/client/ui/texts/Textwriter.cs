/*
 * SetText empties the label and starts Write, a routine that checks once a frame whether the next
 * letter is due and has WriteNext show it. The loop goes on while isStart is set; Clear and
 * StopText end it by switching that off.
 */
using System.Collections;

namespace Game;

/// <summary>Types a text letter by letter, in real time, with a longer rest after each sentence.</summary>
public class Textwriter : Behaviour
{
    private const float FirstWait = 0.2f;
    private const int RestOfSentence = 4;

    public int charsPerSecond = 20;

    /// <summary>A text is being typed.</summary>
    [NotSaved] public bool IsWritering;

    private Text mLabel;
    private string mText = "";
    private int mOffset;
    private float mNextChar;
    private bool isStart;

    public Text Label => mLabel != null ? mLabel : mLabel = GetComponent<Text>()!;

    public void SetText(string text)
    {
        // The old routine goes first, or two would type into one label.
        StopAllRoutines();
        Clear();
        mText = text;
        isStart = true;
        // On an inactive object nothing is typed, but the text is kept and StopText can show it.
        if (SceneObject.ActiveInHierarchy)
        {
            StartRoutine(Write());
        }
    }

    public void Clear()
    {
        isStart = false;
        mOffset = 0;
        mNextChar = 0;
        Label.Content = "";
    }

    /// <summary>Shows the whole text at once.</summary>
    public void StopText()
    {
        Clear();
        Label.Content = mText;
        IsWritering = false;
    }

    private IEnumerator Write()
    {
        IsWritering = true;
        yield return new WaitRealSeconds(FirstWait);
        while (isStart)
        {
            if (mOffset >= mText.Length)
            {
                isStart = false;
            }
            else if (FrameClock.RealtimeSinceStartup >= mNextChar)
            {
                WriteNext();
            }
            // At most one letter a frame appears, however high charsPerSecond is.
            yield return null;
        }
        IsWritering = false;
    }

    private void WriteNext()
    {
        charsPerSecond = Math.Max(charsPerSecond, 1);
        var rest = mText[mOffset] is '\n' or '!' or '.' or '?' ? RestOfSentence : 1;
        // At 20 a second a letter takes 0.05 s and the end of a sentence 4 / 20 = 0.2 s. Without
        // the cast the integer division would give 0.
        mNextChar = FrameClock.RealtimeSinceStartup + (float)rest / charsPerSecond;
        Label.Content = mText[..++mOffset];
    }
}
