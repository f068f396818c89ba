using GameData;

namespace Game;

/// <summary>How hard the city is attacked.</summary>
public class DefendDifficultItem : BaseUIBehaviour, IChoice
{
    private const int FirstName = 782205;

    public bool Selected
    {
        set => ShowPart("Select", value);
    }

    public void SetData(guardDungeon data) => SetText("Text", Words.Of(FirstName - 1 + data.Difficulty));
}
