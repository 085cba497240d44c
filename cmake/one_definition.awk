# Finds names that are defined twice, and fails if there are any. Reads lines without indentation, as grep prints them.
#
# If two types in a program have the same name, objects of one type may be destroyed by the other's destructor. And a
# name that is local to a file must be the only one in its folder, or among its layer's tests, since a fresh clone
# compiles these as one file (see Layer.cmake).
{ file = $0; sub(/:.*/, "", file); sub(/^[^:]*:/, "") }
file != last {
    last = file; depth = 0; folder = file; sub(/[^\/]*$/, "", folder)
    if (match(folder, /.*\/games(\/slot_.)?/)) folder = substr(folder, 1, RLENGTH)
    if (file ~ /Test\.cpp$/ && match(folder, /^\.\/((client|tour)\/)?[a-z]+/)) folder = substr(folder, 1, RLENGTH) "/Test"
}
/^namespace.*\{$/ { space[++depth] = $2 == "{" ? folder " " : $2 "::"; next }
/^\}.*\/\/ namespace/ { depth--; next }

# Skips lines that define nothing: a definition has a value or a body, unless a function's arguments fill the line.
/^(\}|static_assert|template.*>$)/ || !(/ =|\{/ || (/\(.*,$/ && file ~ /cpp$/)) { next }
{
    name = $0
    sub(/( =| :| final|\[| *\{).*/, "", name)
    sub(/^[^(]* /, "", name)
    for (i = depth; i > 0; i--) name = space[i] name
    if (/^(static|const|using|namespace)/) name = folder " " name
    place = /^(using|namespace)/ ? $4 : file  # these may be repeated if they stand for the same thing
    if (name in places && places[name] != place) {
        print "error: " name " is defined in " places[name] " and in " place
        found = 1
    }
    places[name] = place
}
END { exit found }
