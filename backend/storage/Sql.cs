/*
 * Gathers an interpolated string piece by piece: literals go into the text as they are, while each
 * hole leaves a numbered name there and its value in a list. On then makes both into a command for
 * one connection, which the caller disposes.
 */
using System.Runtime.CompilerServices;
using System.Text;
using Microsoft.Data.Sqlite;

namespace VeskaTcg.Backend.Storage;

/// <summary>A statement whose holes become parameters: no value is ever read as SQL.</summary>
[InterpolatedStringHandler]
readonly struct Sql(int literalLength, int formattedCount)
{
    readonly StringBuilder text = new(literalLength + 4 * formattedCount);
    readonly List<SqliteParameter> values = new(formattedCount);

    public void AppendLiteral(string literal) => text.Append(literal);

    public void AppendFormatted(object? value)
    {
        // Counted before the value is added, so the first hole is $p0 and the second $p1.
        var name = "$p" + values.Count;
        text.Append(name);
        values.Add(new(name, value ?? DBNull.Value));
    }

    public SqliteCommand On(SqliteConnection db)
    {
        var command = db.CreateCommand();
        command.CommandText = text.ToString();
        command.Parameters.AddRange(values);
        return command;
    }
}
