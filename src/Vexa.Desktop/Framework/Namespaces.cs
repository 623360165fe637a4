using Avalonia.Metadata;

// One prefix for everything of ours in templates: xmlns:t="vexa".
[assembly: XmlnsDefinition("vexa", "Vexa.Desktop.Theme")]
[assembly: XmlnsDefinition("vexa", "Vexa.Desktop.Framework")]
[assembly: XmlnsDefinition("vexa", "Vexa.Desktop.Art")]
[assembly: XmlnsDefinition("vexa", "Vexa.Desktop.Widgets")]
