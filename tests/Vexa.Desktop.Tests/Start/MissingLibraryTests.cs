/*
 * Checks that MissingLibrary.Find gets the system library's name out of a load failure wrapped in
 * a type initialization error, and gives null for an unrelated exception.
 */
namespace Vexa.Desktop.Tests.Start;

public sealed class MissingLibraryTests
{
    [Fact]
    public void What_the_system_lacks_is_told_from_the_games_own_libraries()
    {
        // Two files fail here: libSkiaSharp under the game's own path and libfontconfig.so.1
        // without a path. The second is the expected answer.
        DllNotFoundException riddle = new("""
            Unable to load shared library 'libSkiaSharp' or one of its dependencies. Consider using a tool like strace:
            /games/vexa/libSkiaSharp.so: cannot open shared object file: No such file or directory
            libfontconfig.so.1: cannot open shared object file: No such file or directory
            """);

        Assert.Equal("libfontconfig.so.1", MissingLibrary.Find(new TypeInitializationException("Picture", riddle)));
        Assert.Null(MissingLibrary.Find(new InvalidOperationException("No screen.")));
    }
}
