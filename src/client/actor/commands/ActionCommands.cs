namespace XEngineCommand;

// What a character does, and the moments of its animations that change it.

public class PlayActionCmd : BaseCommand
{
    public string actName = "";

    /// <summary>Begins at <see cref="percent"/> of the animation.</summary>
    public bool jumpToPlay;
    public float percent;

    /// <summary>The last action is broken off, it didn't end.</summary>
    public bool isBreak;
    public float tempSpeed;
    public int skillID;
    public int skillComboID;
    public string skillTag = "";
}

public class ActionStatusEnterCmd : BaseCommand
{
    public string actName = "";
}

public class ActionStatusExitCmd : BaseCommand
{
    public string actName = "";
    public bool isBreak;
}

public class AnimationStartCmd : BaseCommand
{
    public string actName = "";
}

public class AnimationEndCmd : BaseCommand
{
    public string actName = "";
}

/// <summary>From now on any action may follow.</summary>
public class SetTerminationCmd : BaseCommand
{
    /// <summary>The action that it is meant for; empty for any.</summary>
    public string actionName = "";
}

/// <summary>From now on the next skill of a chain may follow.</summary>
public class CheckComboCmd : BaseCommand;

/// <summary>Somebody who was hit stays stiff.</summary>
public class ActionStraightCmd : BaseCommand
{
    public float rate = 1;
}

public class NotifyPropChangedCmd : BaseCommand
{
    public string propName = "";
    public float propValue;

    /// <summary>The skill that it is meant for; empty for any.</summary>
    public string propTag = "";
}

/// <summary>Holds the animation for a moment at each of several hits.</summary>
public class FrozeFrameCmd : BaseCommand
{
    public float rate = 1;

    /// <summary>Milliseconds, as the interval between two of them.</summary>
    public int time;
    public Action? callback;
    public int count = 1;
    public int interval;

    /// <summary>Each one's share of the time.</summary>
    public List<float> timeRateList = [];
}

public class SingleTimerCmd : BaseCommand
{
    public float rate = 1;

    /// <summary>Milliseconds, whatever the name says.</summary>
    public uint seconds;
}

public class PlaybackSpeedCmd : BaseCommand
{
    public float speed = 1;
}

public class BornBeginCmd : BaseCommand;

public class BornEndCmd : BaseCommand;
