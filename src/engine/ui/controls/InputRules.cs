namespace Engine;

public enum ContentType
{
    Standard = 0,
    Autocorrected = 1,
    IntegerNumber = 2,
    DecimalNumber = 3,
    Alphanumeric = 4,
    Name = 5,
    EmailAddress = 6,
    Password = 7,
    Pin = 8,

    /// <summary>As the other settings say.</summary>
    Custom = 9,
}

public enum InputType
{
    Standard = 0,
    AutoCorrect = 1,

    /// <summary>Shows a mark for every character.</summary>
    Password = 2,
}

public enum CharacterValidation
{
    None = 0,
    Integer = 1,
    Decimal = 2,
    Alphanumeric = 3,
    Name = 4,
    EmailAddress = 5,
}

public enum LineType
{
    SingleLine = 0,

    /// <summary>Long lines wrap; the Enter key ends the input.</summary>
    MultiLineSubmit = 1,

    /// <summary>The Enter key starts a new line.</summary>
    MultiLineNewline = 2,
}

/// <summary>Which characters an input field takes.</summary>
internal static class InputRules
{
    private const string EmailMarks = "@.!#$%&'*+-/=?^_`{|}~";

    /// <summary>The character to insert at a place of the text; '\0' for none.</summary>
    public static char Check(CharacterValidation rule, string text, int place, char added)
    {
        var isAllowed = rule switch
        {
            CharacterValidation.Integer => IsDigit(added) || IsSign(text, place, added),
            CharacterValidation.Decimal => IsDigit(added) || IsSign(text, place, added) || (added == '.' && !text.Contains('.')),
            CharacterValidation.Alphanumeric => char.IsAsciiLetterOrDigit(added),
            CharacterValidation.Name => char.IsLetter(added) || (added is ' ' or '\'' && place > 0 && text[place - 1] is not (' ' or '\'')),
            CharacterValidation.EmailAddress => char.IsAsciiLetterOrDigit(added)
                || (EmailMarks.Contains(added) && !(added == '@' && text.Contains('@')) && !(added == '.' && place > 0 && text[place - 1] == '.')),
            _ => true,
        };
        if (!isAllowed)
        {
            return '\0';
        }
        var startsWord = rule == CharacterValidation.Name && (place == 0 || text[place - 1] == ' ');
        return startsWord ? char.ToUpperInvariant(added) : added;
    }

    private static bool IsDigit(char c) => c is >= '0' and <= '9';

    private static bool IsSign(string text, int place, char added) => added == '-' && place == 0 && !text.StartsWith('-');
}
