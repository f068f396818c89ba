namespace Game;

public static partial class ViewTools
{
    private static readonly HttpClient Web = new();

    /// <summary>Starts a request, which posts the form if there is one. Null when it can't be started.</summary>
    public static Task<HttpResponseMessage>? OpenURL(string url, IEnumerable<KeyValuePair<string, string>>? form = null)
    {
        try
        {
            return form is null ? Web.GetAsync(url) : Web.PostAsync(url, new FormUrlEncodedContent(form));
        }
        catch (Exception e)
        {
            Debuger.Error(e.Message);
            return null;
        }
    }
}
