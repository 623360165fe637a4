namespace Vexa.Desktop.Framework;

/// <summary>A translated text in a template: <c>{t:Text key}</c>.</summary>
public sealed class TextExtension(string key)
{
    public string ProvideValue(IServiceProvider services) => Translated(key);

    /// <summary>The key's text with its line breaks; an unknown key stays visible as the key.</summary>
    internal static string Translated(string key) =>
        TranslationService.Instance.GetString(key) is { Length: > 0 } text ? text.FromHtml().WithoutWidow() : key;
}
