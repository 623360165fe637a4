namespace Vexa.Game.Core;

/// <summary>Translated texts by key. An unknown key gives an empty text.</summary>
public interface IStringProvider
{
    string GetString(string key);

    string GetString(string key, object? first);

    string GetString(string key, object? first, object? second);

    string GetString(string key, object? first, object? second, object? third);

    string[] GetStringArray(string key);
}
