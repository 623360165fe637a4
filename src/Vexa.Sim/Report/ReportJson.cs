/*
 * Shares JSON options with camel-case names that leave characters such as < unescaped.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vexa.Sim;

public static class ReportJson
{
    public static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web) { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };
}
