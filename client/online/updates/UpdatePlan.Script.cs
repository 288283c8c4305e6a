using System.Globalization;

namespace VeskaTCG.Online;

public static partial class UpdatePlan
{
    /// <summary>
    /// What replaces the installation once the game has ended: it waits for the game, unpacks the new version, copies it
    /// over the old one and starts it. It notes every step in a log beside itself.
    /// </summary>
    public static string Script(int processId, string packagePath, string installRoot, string executablePath)
    {
        var process = processId.ToString(CultureInfo.InvariantCulture);
        var (package, root, program) = (Quote(packagePath), Quote(installRoot), Quote(executablePath));
        return $$$"""
            # Relevo de actualizacion de TCGVeska. Lo escribe el juego.
            $logFile = Join-Path $env:TEMP 'tcgveska-actualizar.log'
            function Log($msg) { Add-Content -Path $logFile -Value "[$(Get-Date -Format 'yyyy-MM-dd HH:mm:ss')] $msg" -ErrorAction SilentlyContinue }
            Log 'Iniciando relevo de actualizacion...'

            # Esperar a que el juego actual se cierre completamente
            try { Wait-Process -Id {{{process}}} -Timeout 30 } catch { Log 'Timeout o proceso finalizado' }

            # Cerrar solo el proceso que solicito esta actualizacion
            try { Stop-Process -Id {{{process}}} -Force -ErrorAction SilentlyContinue } catch {}
            Start-Sleep -Seconds 2

            $destino = Join-Path $env:TEMP ('tcgveska-nuevo-' + [guid]::NewGuid())
            Log "Descomprimiendo paquete a $destino..."
            try {
                Expand-Archive -LiteralPath {{{package}}} -DestinationPath $destino -Force
            } catch {
                Log "Error al descomprimir: $_"
                exit 1
            }

            # El zip puede traer el juego dentro de una carpeta o suelto en la raiz.
            $raiz = $destino
            $exe = Get-ChildItem -Path $destino -Filter *.exe -Recurse | Select-Object -First 1
            if ($exe) { $raiz = $exe.Directory.FullName }
            Log "Carpeta de origen con archivos: $raiz"

            # Intentar copiar archivos con reintentos para dar tiempo a que los bloqueos de archivos se liberen
            $copiado = $false
            for ($i = 1; $i -le 15; $i++) {
                try {
                    Copy-Item -Path (Join-Path $raiz '*') -Destination {{{root}}} -Recurse -Force -ErrorAction Stop
                    $copiado = $true
                    Log "Copia completada con exito en el intento $i"
                    break
                } catch {
                    Log "Intento $i de copia fallo: $_. Reintentando en 1s..."
                    Start-Sleep -Seconds 1
                }
            }

            if (-not $copiado) {
                Log 'ERROR CRITICO: No se pudieron copiar los archivos despues de 15 intentos.'
                exit 1
            }

            # Limpieza
            $temporal = [System.IO.Path]::GetFullPath([System.IO.Path]::GetTempPath())
            $limpiar = [System.IO.Path]::GetFullPath($destino)
            if (-not $limpiar.StartsWith($temporal, [System.StringComparison]::OrdinalIgnoreCase)) { throw 'Carpeta temporal invalida' }
            Remove-Item -LiteralPath $limpiar -Recurse -Force -ErrorAction SilentlyContinue
            Remove-Item -LiteralPath {{{package}}} -Force -ErrorAction SilentlyContinue

            # Volver a arrancar el juego actualizado
            Log ('Arrancando ' + {{{program}}} + '...')
            Start-Sleep -Milliseconds 500
            Start-Process -FilePath {{{program}}}
            Log 'Relevo finalizado correctamente.'

            """.ReplaceLineEndings();
    }
}
