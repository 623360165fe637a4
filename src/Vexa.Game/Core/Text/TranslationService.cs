using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>The game's texts by key: English, and French or Portuguese over it when the player wants his system's language.</summary>
public sealed class TranslationService : IStringProvider
{
    private const string BaseLanguage = "en";
    private const string ArrayReference = "@string/";

    /// <summary>Behind the key of a text stands what it becomes where universities play: it has other words there, or another unit.</summary>
    private const string InCollege = "_college";

    private static readonly CultureInfo American = CultureInfo.GetCultureInfo("en-US");
    private static readonly CultureInfo[] ExtraLanguages = [CultureInfo.GetCultureInfo("fr-FR"), CultureInfo.GetCultureInfo("pt-BR")];

    private readonly StringTable texts;
    private readonly CultureInfo systemLanguage;
    private StringTable? extraTexts;
    private StringTable? womensTexts;
    private bool allowsTranslations;

    public TranslationService() : this(GameWorld.Current.SystemLanguage)
    {
    }

    public TranslationService(CultureInfo systemLanguage) : this(StringTable.Load(BaseLanguage), systemLanguage) =>
        English = new TranslationService(texts, CultureInfo.InvariantCulture);

    private TranslationService(StringTable texts, CultureInfo systemLanguage)
    {
        this.texts = texts;
        this.systemLanguage = systemLanguage;
        English = this;
    }

    /// <summary>Whether the career in memory is that of a women's league, where French and Portuguese name players otherwise.</summary>
    public static bool IsWomensLeague => DataContainer.Instance.Season is { IsWomenLeague: true };

    private static bool IsCollege => DataContainer.Instance.Season is { Mode.IsCollege: true };

    public static TranslationService Instance => GameWorld.Current.Single<TranslationService>();

    /// <summary>For the words of the league's own texts, which are English whatever language the window speaks.</summary>
    public IStringProvider English { get; }

    /// <summary>As the player's computer speaks, whatever language he has chosen for the game.</summary>
    public IStringProvider SystemLanguage => new TranslationService(texts, systemLanguage) { allowsTranslations = true };

    /// <summary>How the language in use writes dates and numbers, wherever the player lives.</summary>
    public CultureInfo Culture => allowsTranslations ? FindExtraLanguage() ?? American : American;

    public string GetString(string key) =>
        IsCollege && texts.Strings.ContainsKey(key + InCollege) ? GetString(key + InCollege)
        : !texts.Strings.TryGetValue(key, out string? text) ? ""
        : Translations?.Strings.GetValueOrDefault(key) ?? text;

    public string GetString(string key, object? first) => Format(key, first);

    public string GetString(string key, object? first, object? second) => Format(key, first, second);

    public string GetString(string key, object? first, object? second, object? third) => Format(key, first, second, third);

    public string[] GetStringArray(string key)
    {
        if (IsCollege && texts.Arrays.ContainsKey(key + InCollege))
        {
            return GetStringArray(key + InCollege);
        }

        if (!texts.Arrays.TryGetValue(key, out string[]? entries))
        {
            return [];
        }

        string[] chosen = Translations?.Arrays.GetValueOrDefault(key) ?? entries;
        return [.. chosen.Select(entry => entry.StartsWith(ArrayReference, StringComparison.Ordinal) ? GetString(entry[ArrayReference.Length..]) : entry)];
    }

    public string[] GetStringsArray(string key) => GetStringArray(key);

    public void SetTranslationsAllowedStatus(bool isEnabled) => allowsTranslations = isEnabled;

    public bool AreTranslationsAllowed() => allowsTranslations;

    public bool IsSupportingTranslation() => FindExtraLanguage() is not null;

    /// <summary>The system language's English name, such as "French".</summary>
    public string GetLanguage() => (systemLanguage.IsNeutralCulture ? systemLanguage : systemLanguage.Parent).EnglishName;

    private StringTable? Translations =>
        !allowsTranslations || !IsSupportingTranslation() ? null
        : IsWomensLeague ? womensTexts ??= StringTable.LoadWomens(systemLanguage.TwoLetterISOLanguageName)
        : extraTexts ??= StringTable.Load(systemLanguage.TwoLetterISOLanguageName);

    private string Format(string key, params object?[] arguments) => Strings.Fill(Culture, GetString(key), arguments);

    private CultureInfo? FindExtraLanguage() =>
        Array.Find(ExtraLanguages, language => language.TwoLetterISOLanguageName == systemLanguage.TwoLetterISOLanguageName);
}
