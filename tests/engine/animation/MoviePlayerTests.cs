namespace Engine.Tests;

public sealed class MoviePlayerTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly string before = Application.DataPath;
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory();

    public MoviePlayerTests()
    {
        Application.DataPath = folder.FullName;
        Directory.CreateDirectory(Application.PackagedDataPath);
    }

    public void Dispose()
    {
        host.Dispose();
        Application.DataPath = before;
        folder.Delete(true);
    }

    [Fact]
    public void AFilmTakesItsTimeAndAMissingOneNone()
    {
        using (var writer = new BinaryWriter(File.Create(Path.Combine(Application.PackagedDataPath, "intro"))))
        {
            new Movie { FrameRate = 10, Frames = [.. Enumerable.Repeat(Texture.White.Encode(), 20)] }.Write(writer);
        }
        var film = MoviePlayer.Play("intro");
        host.StepSeconds(1.8f);
        Assert.False(film.IsOver);
        host.StepSeconds(0.3f);
        Assert.True(film.IsOver);

        var lines = 0;
        void Count(LogKind kind, string text, string stack) => lines++;
        Log.Received += Count;
        Assert.True(MoviePlayer.Play("missing").IsOver);
        Log.Received -= Count;
        Assert.Equal(1, lines);
    }
}
