using System.Collections.Concurrent;

namespace Vexa.Game.Core;

/// <summary>
/// The data that ships with the game. A catalogue is read when first asked for and shared by every world, so nobody changes it;
/// a world may hold its own version of one instead.
/// </summary>
public sealed class GameAssets
{
    private static readonly string Folder = FindFolder();

    private readonly ConcurrentDictionary<Type, object> own = new();

    /// <summary>The catalogue of type T, kept in "Data/" under the type's name.</summary>
    public static T Get<T>() where T : class =>
        GameWorld.Current.Single<GameAssets>().own.TryGetValue(typeof(T), out object? replaced) ? (T)replaced : Shared<T>.Catalogue.Value;

    /// <summary>Gives the current world its own version of a catalogue.</summary>
    public static void Replace<T>(T catalogue) where T : class => GameWorld.Current.Single<GameAssets>().own[typeof(T)] = catalogue;

    public static string GetFilePath(string relativePath) => Path.Combine(Folder, relativePath);

    private static T Read<T>() where T : class
    {
        // New records draw their ids: a world of its own keeps that from changing the chance of whoever happens to read first.
        using IDisposable ownWorld = new GameWorld(GameWorld.Current.SaveRoot).Enter();
        return JsonConverter.FromResFile<T>("Data/" + typeof(T).Name);
    }

    /// <summary>Rules ask for their catalogue all the time: this is the shortest way to it.</summary>
    private static class Shared<T> where T : class
    {
        public static readonly Lazy<T> Catalogue = new(Read<T>);
    }

    private static string FindFolder() => Path.Combine(AppContext.BaseDirectory, "assets");
}
