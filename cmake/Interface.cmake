# A folder of screens is a QML module of its own: the file that registers its classes is compiled anew with each of
# its headers. NAME is the library, FOLDER its place below ui/, URI what templates import, the rest the modules whose
# classes it derives from.
function(add_ui name folder uri)
    set(path ${CMAKE_SOURCE_DIR}/ui/${folder})
    file(GLOB sources CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${path}/*.h ${path}/*.cpp)
    file(GLOB templates CONFIGURE_DEPENDS RELATIVE ${CMAKE_SOURCE_DIR} ${path}/*.qml)
    foreach(template ${templates})
        get_filename_component(file ${template} NAME)
        # A screen's template may carry its class's name, so it stays out of the module's types and is loaded by path.
        string(REGEX MATCH "Screen.qml$" is_screen ${file})
        set_source_files_properties(${template} PROPERTIES
            QT_RESOURCE_ALIAS ${file} QT_QML_SKIP_QMLDIR_ENTRY "${is_screen}")
    endforeach()
    qt_add_library(${name} STATIC)
    qt_add_qml_module(${name} URI ${uri} VERSION 1.0 RESOURCE_PREFIX / IMPORT_PATH ${CMAKE_SOURCE_DIR}/ui DEPENDENCIES ${ARGN}
        NO_CACHEGEN SOURCES ${sources} QML_FILES ${templates})
    target_include_directories(${name} PUBLIC ${path})
    target_link_libraries(${name} PUBLIC engine_api Qt6::Quick)
endfunction()

file(GLOB app CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/app/*.h ${CMAKE_SOURCE_DIR}/app/*.cpp)
qt_add_executable(quindrel ${app})
target_link_libraries(quindrel PRIVATE engine Qt6::Quick)
