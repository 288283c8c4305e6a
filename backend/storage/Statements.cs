using Microsoft.Data.Sqlite;

namespace VeskaTcg.Backend.Storage;

/// <summary>The ways to run SQL.</summary>
static class Statements
{
    /// <returns>How many rows it has changed.</returns>
    public static int Run(this SqliteConnection db, Sql sql)
    {
        using var command = sql.On(db);
        return command.ExecuteNonQuery();
    }

    public static List<T> Rows<T>(this SqliteConnection db, Sql sql, Func<SqliteDataReader, T> read)
    {
        using var command = sql.On(db);
        using var row = command.ExecuteReader();
        List<T> rows = [];
        while (row.Read()) rows.Add(read(row));
        return rows;
    }

    /// <summary>The answer to a question for one number.</summary>
    public static int Number(this SqliteConnection db, Sql sql) => db.Rows(sql, static row => row.GetInt32(0))[0];

    public static bool Finds(this SqliteConnection db, Sql sql) => db.Rows(sql, static _ => true).Count > 0;
}
