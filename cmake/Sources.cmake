# Writes a C++ file that lists the sources of a program, each with its digest and the files that it includes. From this
# list the pack builder learns which packs are out of date (see media/packs/Code.h).
#
#     cmake -D FILES=list -D TO=sources.cpp -P Sources.cmake
file(STRINGS ${FILES} files)
foreach(file ${files})
    file(MD5 ${file} digest)
    file(STRINGS ${file} includes REGEX "^#include \"")
    list(TRANSFORM includes REPLACE "^#include \"([^\"]*)\".*" " \\1")
    string(APPEND lines "    \"${file} ${digest}" ${includes} "\",\n")
endforeach()
file(WRITE ${TO} "extern const char* const builtFrom[] = {\n${lines}    nullptr};\n")
